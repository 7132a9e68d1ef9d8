/*
 * States how much of one resource goes into composing TargetItemId. An item made from several
 * materials has one row for each, so a full recipe is the set of rows with that target.
 */
namespace MasterData;

/// <summary>One material of a composed item.</summary>
public sealed partial class ComposeItemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///item/*item.xlsx#合成消費可能アイテム設定";

    public int Id { get; } = row.Int();
    public int TargetItemId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ResourceItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
