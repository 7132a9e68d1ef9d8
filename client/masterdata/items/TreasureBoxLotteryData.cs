/*
 * Describes one entry in a treasure box's draw: the item, its quantity, and the group and weight
 * it is drawn by. The values are stored as read, without range checks.
 */
namespace MasterData;

public sealed partial class TreasureBoxLotteryData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///item/*item.xlsx#宝箱抽選アイテム";

    public int Id { get; } = row.Int();
    public int BoxItemId { get; } = row.Int();
    public int GroupNumber { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();
    public int Weight { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
