/*
 * Sends the price and the hot deal's history id to /api/hotdeal/buy and receives the resulting
 * changes. OnFinishResponse applies updated_items, then achieved_missions; it does not read
 * converted_items.
 */
namespace Korvane.Network.Apis;

public sealed partial class HotdealBuyRequest : ApiRequest<HotdealBuyRequest, HotdealBuyResponse>
{
    public ItemEntity consume_item_info = new();
    public ItemEntity current_item_info = new();
    public int player_hotdeal_history_id;

    public override string GetPath => "/api/hotdeal/buy";
}

public sealed partial class HotdealBuyResponse : ApiResponse<HotdealBuyRequest, HotdealBuyResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public ItemConvertedItem[] converted_items = [];
    public int player_hotdeal_history_id;
    public ItemUpdatedItem[] updated_items = [];
}
