/*
 * Holds one item of a cumulative-purchase milestone; ToChargeRewardInfo collects the rows of a
 * group and turns each into a Reward.
 */
namespace MasterData;

/// <summary>One reward item of a cumulative-purchase reward group.</summary>
public sealed partial class ChargeRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///charge_reward/*charge_reward.xlsx#累積購入特典内容";

    public int Id { get; } = row.Int();
    /// <summary>
    /// Matches the Id of a ChargeRewardGroupData row; several items may share it.
    /// </summary>
    public int GroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
