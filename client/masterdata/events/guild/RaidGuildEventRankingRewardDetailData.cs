/*
 * Holds one item of a ranking reward; rows that share a RankingRewardRangeId make up the full
 * reward of that range.
 */
namespace MasterData;

/// <summary>One item of a rank range's reward.</summary>
public sealed partial class RaidGuildEventRankingRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///game_event/*guild_event.xlsx#ランキング報酬";

    /// <summary>
    /// Keep this order in step with the columns, as the reads go by position.
    /// </summary>
    public int Id { get; } = row.Int();
    public int RankingRewardRangeId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
