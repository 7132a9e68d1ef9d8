/*
 * Holds one item of a reward group, its quantity, and whether level correction applies to that
 * quantity.
 */
namespace MasterData;

/// <summary>One reward item of a stage reward group.</summary>
public sealed partial class TowerStageRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*tower.xlsx#報酬詳細";

    public int Id { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    /// <summary>
    /// Kept as an int, so the interface member in the other half of the class casts it back to the
    /// enum.
    /// </summary>
    public int ItemType { get; } = (int)row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();
    public bool IsLevelCorrectApplied { get; } = row.Bool();
    public bool IsFeatureReward { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
