/*
 * Holds one row of starting items. The reader calls name no column, so moving a property shifts
 * the values of those that follow it.
 */
namespace MasterData;

public sealed partial class InitialItemsData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///tutorial/*tutorial.xlsx#初期付与アイテム";

    public int Id { get; } = row.Int();
    public int ItemId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int Quantity { get; } = row.Int();
    public int SetNumber { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
