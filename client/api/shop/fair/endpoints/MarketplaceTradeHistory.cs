/*
 * Asks for the past trades of one token, picked by token_id, and receives them as a list that is
 * empty by default.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceTradeHistoryRequest : ApiRequest<MarketplaceTradeHistoryRequest, MarketplaceTradeHistoryResponse>
{
    public long token_id;

    public override string GetPath => "/api/marketplace/trade_history";
}

public sealed partial class MarketplaceTradeHistoryResponse : ApiResponse<MarketplaceTradeHistoryRequest, MarketplaceTradeHistoryResponse>
{
    public MarketplaceTradeHistory[] histories = [];
}
