namespace MasterData;

public sealed partial class EarnLevelData
{
    public EarnLevelData? NextEarnLevel => field ??= Tables.EarnLevel.FirstWith(row => row.Level, Level + 1);

    public string LevelToString => NextEarnLevel is null ? LocalizationText.Get("Max") : Level.ToString();

    /// <summary>The price of reaching this level, in one of its two currencies.</summary>
    public int CostIn(ItemType itemType) => itemType == ItemType.oshi ? OshiCost : ExportHimeCost;
}
