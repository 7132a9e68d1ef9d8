/*
 * Gives typed, read-only views of one finished trade: the unit, its price with the item type paid,
 * and the names and icons of both buyer and seller.
 */
namespace Korvane.Network.Apis;

public partial class MarketplaceTradeHistory
{
    public DateTimeOffset BuyedAt => ServerDateTime.ParseOrDefault(buyed_at);
    public int Price => price;
    public ItemType SellPriceItemType => (ItemType)sell_price_item_type;
    public int SubUnitAvatarId => sub_unit_avatar_id;
    public int BreedLevel => breed_level;
    public string BuyerName => buyer_name;
    public int BuyerIconId => buyer_icon_id;
    public int BuyerIconFrameId => buyer_icon_frame_id;
    public string SellerName => seller_name;
    public int SellerIconId => seller_icon_id;
    public int SellerIconFrameId => seller_icon_frame_id;
}
