/*
 * Names an item and quantity tied to opening a treasure box. Rows have their own Id, so several
 * can share one BoxItemId.
 */
namespace MasterData;

public sealed partial class TreasureBoxConditionsData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///item/*item.xlsx#宝箱開放条件アイテム";

    public int Id { get; } = row.Int();
    public int BoxItemId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
