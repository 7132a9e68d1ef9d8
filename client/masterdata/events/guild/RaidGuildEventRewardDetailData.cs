/*
 * Holds one item of a guild event reward; rows with the same RewardGroupId are granted together
 * when that group's point border is reached.
 */
namespace MasterData;

/// <summary>One item of a point-border reward group.</summary>
public sealed partial class RaidGuildEventRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///game_event/*guild_event.xlsx#報酬詳細";

    public int Id { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
