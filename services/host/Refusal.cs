namespace Korvane.Services;

/// <summary>Thrown by a handler to answer with a code of the error table. What the handler changed until then is undone.</summary>
public sealed class Refusal(string code, string? message = null, int status = 400) : Exception(message ?? code)
{
    /// <summary>For what no screen would ask: a thing that the player doesn't have, a price that they can't pay.</summary>
    public static Refusal Impossible(string why) => new(ErrorCodes.Impossible, why, status: 422);

    internal Reply Reply => Reply.Error(status, code, Message);
}
