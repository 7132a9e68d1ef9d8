/*
 * Searches products by filter, sort type and limit. Request and reply share the type of
 * last_values, so the values of one reply can go into the next search.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceSearchRequest : ApiRequest<MarketplaceSearchRequest, MarketplaceSearchResponse>
{
    public MarketplaceFilter filter = new();
    public MarketplaceLastValue[] last_values = [];
    public int limit;
    public int sort_type;

    public override string GetPath => "/api/marketplace/search";
}

public sealed partial class MarketplaceSearchResponse : ApiResponse<MarketplaceSearchRequest, MarketplaceSearchResponse>
{
    public MarketplaceLastValue[] last_values = [];
    public MarketplaceProduct[] products = [];
}
