/*
 * Pairs a VIP level with one login item and its quantity, which code can read through IReward like
 * the other login rewards.
 */
namespace MasterData;

public sealed partial class VipLoginBonusData(ColumnReader row) : MasterRow(row), IMasterData, IReward
{
    public const string TableName = "xls:///vip/*vip.xlsx#VIPログインボーナス";

    public int Id { get; } = row.Int();
    public int VipLevel { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
