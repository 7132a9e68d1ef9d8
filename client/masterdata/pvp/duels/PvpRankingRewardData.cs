/*
 * Describes one item of a ranking reward. The columns say Reward where IReward says Item, so
 * explicit members map them, while the public RewardGroupId meets IPvpRewardDetail directly and
 * links to PvpRankingRewardGroupData.
 */
namespace MasterData;

public sealed partial class PvpRankingRewardData(ColumnReader row) : MasterRow(row), IMasterData, IPvpRewardDetail
{
    public const string TableName = "xls:///pvp.xlsx#ランキング報酬";

    public int Id { get; } = row.Int();
    public int RewardGroupId { get; } = row.Int();
    public ItemType RewardType { get; } = row.Enum<ItemType>();
    public int RewardId { get; } = row.Int();
    public int RewardQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    ItemType IReward.ItemType => RewardType;
    int IReward.ItemId => RewardId;
    int IReward.ItemQuantity => RewardQuantity;
}
