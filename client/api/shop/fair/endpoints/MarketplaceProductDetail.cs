/*
 * Loads the details of one product by id, including the values from which its star level and
 * skills are derived.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceProductDetailRequest : ApiRequest<MarketplaceProductDetailRequest, MarketplaceProductDetailResponse>
{
    public int product_id;

    public override string GetPath => "/api/marketplace/product_detail";
}

public sealed partial class MarketplaceProductDetailResponse
    : ApiResponse<MarketplaceProductDetailRequest, MarketplaceProductDetailResponse>
{
    public MarketplaceProductDetail product_detail = new();
}
