/*
 * Asks for the bonus that belongs to an order, named by order and product id. The answer brings
 * updated items, missions, passes and hot deals; the finishing step applies the items, then hands
 * the whole response to the PlatformProductsEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChargeProductBonusRequest : ApiRequest<ChargeProductBonusRequest, ChargeProductBonusResponse>
{
    public string order_id = "";
    public string product_id = "";

    public override string GetPath => "/api/charge/product/bonus";
}

public sealed partial class ChargeProductBonusResponse : ApiResponse<ChargeProductBonusRequest, ChargeProductBonusResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public StageUpPassPlayerPass[] active_passes = [];
    public bool has_bonus_items;
    public HotdealHotdealProduct[] hotdeals = [];
    public string order_id = "";
    public string product_name = "";
    public ItemUpdatedItem[] updated_items = [];
}
