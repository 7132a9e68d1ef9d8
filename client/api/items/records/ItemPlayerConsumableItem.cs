/*
 * Holds a consumable's quantity as int, where ItemEntity uses long.
 */
namespace Korvane.Network.Apis;

public sealed partial class ItemPlayerConsumableItem
{
    public int item_id;
    public int quantity;
}
