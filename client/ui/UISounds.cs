namespace Pellox.Common;

/// <summary>The one place where widgets make a sound.</summary>
public static class UISounds
{
    static UISounds() => MainLoop.Resetting += () => Played = null;

    /// <summary>Raised with each cue that is asked for.</summary>
    public static event Action<string>? Played;

    public static void Play(SeType type) => Play(type.ToCueName());

    public static void Play(string? cueName)
    {
        if (!string.IsNullOrEmpty(cueName))
            Played?.Invoke(cueName);
    }
}
