/*
 * Fetches the menus of the given types; their articles are not included and come through the
 * detail request.
 */
namespace Korvane.Network.Apis;

public sealed partial class ShopListRequest : ApiRequest<ShopListRequest, ShopListResponse>
{
    public int[] menu_types = [];

    public override string GetPath => "/api/shop/list";
}

public sealed partial class ShopListResponse : ApiResponse<ShopListRequest, ShopListResponse>
{
    public bool has_unreceived_charge_rewards;
    public ShopMenu[] menus = [];
}
