namespace Korvane.Network.Apis;

public partial class FlowerStandEntity
{
    public FlowerStandData? FlowerStand => field ??= MasterDataManager.Current.FlowerStand.FirstOrDefaultWithErrorLog(flower_stand_id);
    public FlowerStandLevelData[] FlowerStandLevels =>
        field ??= MasterDataManager.Current.FlowerStandLevel.AllWith(row => row.FlowerStandId, flower_stand_id);
    public FlowerStandLevelData? FlowerStandLevel => FlowerStandLevels.LastOrDefault(row => row.RequiredTotalExp <= exp);
    public FlowerStandLevelData? FlowerStandNextLevel =>
        IsMaxLevel ? FlowerStandLevel : FlowerStandLevels.FirstWith(row => row.Level, Level + 1);
    public string Name => FlowerStand?.Name ?? "";
    public string ThumbnailPath => FlowerStandLevel?.ThumbnailPath ?? "";
    public int Level => is_locked ? 0 : FlowerStandLevel?.Level ?? 0;
    public int MaxLevel => FlowerStandLevels.Max(row => (int?)row.Level) ?? 0;
    public bool IsMaxLevel => Level >= MaxLevel;

    /// <summary>What the next level still needs.</summary>
    public long SufficientExp => IsMaxLevel ? 0 : NextLevelExp - exp;

    /// <summary>The width of the current level.</summary>
    public float DifferenceExp => NextLevelExp - LevelExp;

    public long CurrentExp => IsMaxLevel ? LevelExp : exp - LevelExp;

    int LevelExp => FlowerStandLevel?.RequiredTotalExp ?? 0;
    int NextLevelExp => FlowerStandNextLevel?.RequiredTotalExp ?? LevelExp;
}
