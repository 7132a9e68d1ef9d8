/*
 * Takes a product off sale. The reply has a field for each of three kinds of unit, and fields that
 * are not filled keep an empty object, not null.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceCancelRequest : ApiRequest<MarketplaceCancelRequest, MarketplaceCancelResponse>
{
    public int product_id;

    public override string GetPath => "/api/marketplace/cancel";
}

public sealed partial class MarketplaceCancelResponse : ApiResponse<MarketplaceCancelRequest, MarketplaceCancelResponse>
{
    public UnitPlayerBreedSubUnit cancel_player_breed_sub_unit = new();
    public UnitPlayerEarnProduceSubUnit cancel_player_earn_produce_sub_unit = new();
    public UnitPlayerSubUnit cancel_player_sub_unit = new();
}
