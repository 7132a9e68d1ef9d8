/*
 * Names the item and quantity offered as payment in a draw request.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaPaymentItemInfo
{
    public int item_id;
    public int item_quantity;
    public int item_type;
}
