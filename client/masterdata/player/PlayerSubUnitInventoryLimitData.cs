/*
 * Holds one price step for a range of counts, with the item and quantity it costs. The explicit
 * members offer this to code that knows only IAddCountMasterData. Reordering the column properties
 * changes the pack trailer, so existing packs are then refused.
 */
namespace MasterData;

public sealed partial class PlayerSubUnitInventoryLimitData(ColumnReader row) : MasterRow(row), IMasterData, IAddCountMasterData
{
    public const string TableName = "xls:///player/*player.xlsx#ユニット所持枠";

    public int Id { get; } = row.Int();
    public int FromCount { get; } = row.Int();
    public int ToCount { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    string IMasterData.TableName => TableName;
    int IAddCountMasterData.From => FromCount;
    int IAddCountMasterData.To => ToCount;
    int IAddCountMasterData.Price => ItemQuantity;
    ItemType IAddCountMasterData.PriceItemType => ItemType;
    int IAddCountMasterData.PriceItemId => ItemId;
}
