/*
 * Holds one item and quantity granted for an overall point threshold. Several rows may share an
 * OverallPointId, which lets one threshold grant several items, each with its own feature flag.
 */
namespace MasterData;

/// <summary>One item granted at an overall point threshold.</summary>
public sealed partial class RaidRankingEventOverallPointRewardData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///game_event/*ranking_event.xlsx#総合ポイント報酬";

    public int Id { get; } = row.Int();
    public int OverallPointId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();
    public bool IsFeatureReward { get; } = row.Bool();

    string IMasterData.TableName => TableName;
}
