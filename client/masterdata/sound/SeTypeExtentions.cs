namespace MasterData;

public static class SeTypeExtentions
{
    /// <summary>The cue of the effect; empty until the game data is loaded.</summary>
    public static string GetName(this SeType type) => MasterDataManager.Current.SoundSe.GetValueOrDefault(type)?.Name ?? "";

    public static string ToCueName(this SeType type) => type.GetName();
}
