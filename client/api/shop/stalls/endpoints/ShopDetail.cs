/*
 * Fetches one menu with its articles and the price groups that they refer to by
 * price_variation_group_id; the finishing step joins the three.
 */
namespace Korvane.Network.Apis;

public sealed partial class ShopDetailRequest : ApiRequest<ShopDetailRequest, ShopDetailResponse>
{
    public int menu_id;

    public override string GetPath => "/api/shop/detail";
}

public sealed partial class ShopDetailResponse : ApiResponse<ShopDetailRequest, ShopDetailResponse>
{
    public ShopArticle[] articles = [];
    public ShopMenu menu = new();
    public ShopPriceVariation[] price_variations = [];
}
