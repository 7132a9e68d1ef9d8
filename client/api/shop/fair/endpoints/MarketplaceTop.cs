/*
 * Fetches the marketplace's top page: the request has no parameters of its own, and the answer is
 * a list of sales.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceTopRequest : ApiRequest<MarketplaceTopRequest, MarketplaceTopResponse>
{
    public override string GetPath => "/api/marketplace/top";
}

public sealed partial class MarketplaceTopResponse : ApiResponse<MarketplaceTopRequest, MarketplaceTopResponse>
{
    public MarketplaceSaleInfo[] sale_info_list = [];
}
