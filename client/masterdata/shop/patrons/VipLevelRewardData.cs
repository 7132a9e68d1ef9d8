/*
 * Holds one item granted for reaching a VIP level.
 */
namespace MasterData;

public sealed partial class VipLevelRewardData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///vip/*vip.xlsx#VIPレベル達成報酬";

    public int Id { get; } = row.Int();
    public int VipLevel { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    /// <summary>
    /// Called Quantity and not ItemQuantity; unlike VipLoginBonusData, the class does not implement
    /// IReward.
    /// </summary>
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
