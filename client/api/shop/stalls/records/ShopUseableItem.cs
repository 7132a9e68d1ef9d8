/*
 * Names an item by id and type, with no quantity attached.
 */
namespace Korvane.Network.Apis;

public sealed partial class ShopUseableItem
{
    public int item_id;
    public int item_type;
}
