namespace Korvane.Services;

/// <summary>Thrown by a handler to answer with a code of the error table. What the handler changed until then is undone.</summary>
public sealed class Refusal(string code, string? message = null, int status = 400) : Exception(message ?? code)
{
    /// <summary>For what no screen would ask, whenever it was filled. It leads to the title, so no honest player may get here.</summary>
    public static Refusal Impossible(string why) => new(ErrorCodes.Impossible, why, status: 422);

    /// <summary>
    /// For what a screen may still offer after time, another screen or the player's other device has changed it. Where one can say what has
    /// changed, a code of its own does.
    /// </summary>
    public static Refusal Outdated(string why) => new(ErrorCodes.Outdated, why);

    internal Reply Reply => Reply.Error(status, code, Message);
}
