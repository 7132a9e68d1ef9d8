/*
 * Fetches the store shop's menus with their articles, and the reset time of the purchase limit as
 * a raw string.
 */
namespace Korvane.Network.Apis;

public sealed partial class StoreShopListRequest : ApiRequest<StoreShopListRequest, StoreShopListResponse>
{
    public override string GetPath => "/api/store_shop/list";
}

public sealed partial class StoreShopListResponse : ApiResponse<StoreShopListRequest, StoreShopListResponse>
{
    public StoreShopMenu[] menus = [];
    public string purchase_limit_reset_at = "";
}
