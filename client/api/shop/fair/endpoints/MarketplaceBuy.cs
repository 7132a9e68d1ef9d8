/*
 * Buys one product. The request repeats the price and its item type beside the product id, and the
 * reply brings the changed items.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceBuyRequest : ApiRequest<MarketplaceBuyRequest, MarketplaceBuyResponse>
{
    public ItemEntity current_item_info = new();
    public int price;
    public int product_id;
    public int sell_price_item_type;

    public override string GetPath => "/api/marketplace/buy";
}

public sealed partial class MarketplaceBuyResponse : ApiResponse<MarketplaceBuyRequest, MarketplaceBuyResponse>
{
    public ItemUpdatedItem[] updated_items = [];
}
