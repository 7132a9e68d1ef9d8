/*
 * Holds one item type, id and quantity of a reward group; rows that share a RewardGroupId are
 * handed out together by GenesisLoginBonusRewardData.Details.
 */
namespace MasterData;

/// <summary>One item of a reward group.</summary>
public sealed partial class GenesisLoginBonusRewardDetailData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///genesis_bonus/*genesis_bonus.xlsx#ログイン報酬詳細";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The join key, not unique here: a group with three items takes three rows.
    /// </summary>
    public int RewardGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
