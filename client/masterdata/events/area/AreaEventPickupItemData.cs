/*
 * Links one advertised item, named by its type and ID together, to an area. Reads name no column,
 * so declaration order decides which cell each property gets.
 */
namespace MasterData;

/// <summary>An item advertised on an area.</summary>
public sealed partial class AreaEventPickupItemData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///game_event/*area_event.xlsx#エリアピックアップアイテム";

    public int Id { get; } = row.Int();
    public int AreaId { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
