/*
 * Records one trade: the unit's avatar and breed level, the price, and buyer and seller by name
 * and icons rather than by a player id.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceTradeHistory
{
    public int breed_level;
    public string buyed_at = "";
    public int buyer_icon_frame_id;
    public int buyer_icon_id;
    public string buyer_name = "";
    public int price;
    public int sell_price_item_type;
    public int seller_icon_frame_id;
    public int seller_icon_id;
    public string seller_name = "";
    public int sub_unit_avatar_id;
}
