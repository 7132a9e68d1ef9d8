/*
 * Reads the price columns shared by capacity tables and exposes them through IAddCountMasterData.
 * A subclass supplies its table name; columns it read in its own initializers would come before
 * these, as C# runs those first.
 */
namespace MasterData;

/// <summary>One price step for more room.</summary>
public abstract class CapacityPriceRow(ColumnReader row) : MasterRow(row), IAddCountMasterData
{
    public int Id { get; } = row.Int();
    public int FromCount { get; } = row.Int();
    public int ToCount { get; } = row.Int();
    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public int ItemId { get; } = row.Int();
    public int ItemQuantity { get; } = row.Int();

    int IAddCountMasterData.From => FromCount;
    int IAddCountMasterData.To => ToCount;
    int IAddCountMasterData.Price => ItemQuantity;
    ItemType IAddCountMasterData.PriceItemType => ItemType;
    int IAddCountMasterData.PriceItemId => ItemId;
}
