namespace Pellox.Common;

/// <summary>The one place where widgets make a sound. Without a sound manager they are silent.</summary>
public static class UISounds
{
    public static void Play(SeType type) => Play(type.ToCueName());

    public static void Play(string? cueName)
    {
        if (!string.IsNullOrEmpty(cueName))
            ComponentLocator.GetOrNull<SoundManager>()?.PlaySE(cueName);
    }
}
