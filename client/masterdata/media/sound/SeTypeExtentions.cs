namespace MasterData;

public static class SeTypeExtentions
{
    const float StopFadeSeconds = .5f;

    /// <summary>The channel that plays the effect, or -1.</summary>
    public static int Play(this SeType type, int channel = -1, bool isLoop = false) =>
        ComponentLocator.GetOrNull<SoundManager>()?.PlaySE(type.GetName(), channel, 0, isLoop) ?? -1;

    /// <inheritdoc cref="SoundManager.StackSE(string)"/>
    public static void Stack(this SeType type) => ComponentLocator.GetOrNull<SoundManager>()?.StackSE(type.GetName());

    public static void Stop(this SeType type, int channel = -1) =>
        ComponentLocator.GetOrNull<SoundManager>()?.StopSE(channel, StopFadeSeconds);

    /// <summary>The cue of the effect; empty until the game data is loaded.</summary>
    public static string GetName(this SeType type) => MasterDataManager.Current.SoundSe.GetValueOrDefault(type)?.Name ?? "";

    public static string ToCueName(this SeType type) => type.GetName();
}
