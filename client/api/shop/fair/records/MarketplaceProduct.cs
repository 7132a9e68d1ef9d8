/*
 * Describes a listing in brief: the token on sale, its price and the item type that pays for it.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceProduct
{
    public int breed_level;
    public int id;
    public string listed_at = "";
    public int price;
    public int sell_price_item_type;
    public int sub_unit_avatar_id;
    public int talent_type;
    public long token_id;
}
