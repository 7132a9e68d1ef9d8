/*
 * Describes one item of an exchange group. EquipmentFragmentData.ExchangeGroup finds it by
 * ExchangeGroupId, not by Id, and takes the first row if several share the group.
 */
namespace MasterData;

/// <summary>One item of a fragment exchange group.</summary>
public sealed partial class EquipmentFragmentExchangeGroupData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#装備欠片交換グループ";

    public int Id { get; } = row.Int();
    public int ExchangeGroupId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int Quantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
