/*
 * Holds the raw fields of one hot deal; the other half localises name, parses end_at and casts
 * trigger_type.
 */
namespace Korvane.Network.Apis;

public sealed partial class HotdealHotdealProduct
{
    public string comment = "";
    public string end_at = "";
    public int hotdeal_id;
    public ItemEntity[] hotdeal_items = [];
    public string name = "";
    public ShopPaymentItem payment_item = new();
    public int player_hotdeal_history_id;
    public int trigger_type;
}
