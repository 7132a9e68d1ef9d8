/*
 * Carries one payment entry: an item, by id and type, with its quantity.
 */
namespace Korvane.Network.Apis;

public sealed partial class ShopPaymentItem
{
    public int item_id;
    public int item_type;
    public int quantity;
}
