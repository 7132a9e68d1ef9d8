/*
 * Loads one item of a ranking reward. Rows with the same RewardGroupId form the group that a
 * ranking tier names in its PlayerRewardGroupId.
 */
namespace MasterData;

/// <summary>One item of a ranking reward group.</summary>
public sealed partial class GuildRaidRankingPlayerRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///guild_raid/*guild_raid_ranking.xlsx#プレイヤー報酬";

    public int Id { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public ItemType RewardType { get; } = row.Enum<ItemType>();
    public int RewardItemId { get; } = row.Int();
    public int RewardQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
