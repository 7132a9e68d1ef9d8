/*
 * Turns a starting-item row into an ItemUpdatedItem, with Quantity becoming after_quantity.
 */
namespace MasterData;

public sealed partial class InitialItemsData
{
    public ItemUpdatedItem ToUpdatedItem() => new() { id = ItemId, type = (int)ItemType, after_quantity = Quantity };
}
