/*
 * Puts one of the player's units up for sale at a price, and returns the ids of the equipment
 * removed by doing so.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceSellRequest : ApiRequest<MarketplaceSellRequest, MarketplaceSellResponse>
{
    public int display_fee;
    public bool is_confirmed;
    public int rate_id;
    public int sell_player_sub_unit_id;
    public int sell_price;

    public override string GetPath => "/api/marketplace/sell";
}

public sealed partial class MarketplaceSellResponse : ApiResponse<MarketplaceSellRequest, MarketplaceSellResponse>
{
    public int[] removed_player_equipment_ids = [];
}
