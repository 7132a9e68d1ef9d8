/*
 * Pairs a rankup gacha draw request with its response, which carries the rewards, changed items
 * and the gacha's new state.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaRankupGachaExecuteRequest : ApiRequest<GachaRankupGachaExecuteRequest, GachaRankupGachaExecuteResponse>
{
    public ItemEntity current_item_info = new();
    public bool is_freeplay;
    /// <summary>
    /// Takes a lineup_group_id from the detail's lineup_groups, whereas the rate request takes a
    /// lineup_id.
    /// </summary>
    public int lineup_group_id;
    public int menu_item_id;
    public GachaPaymentItemInfo payment_item_info = new();
    public int play_count;
    public int redeeming_item_detail_id;
    /// <summary>
    /// The detail record carries a tier_number too, and gacha_detail in the response brings its new
    /// value.
    /// </summary>
    public int tier_number;

    public override string GetPath => "/api/gacha/rankup_gacha/execute";
}

public sealed partial class GachaRankupGachaExecuteResponse : ApiResponse<GachaRankupGachaExecuteRequest, GachaRankupGachaExecuteResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GachaRankupGachaDetail gacha_detail = new();
    public GachaExecuteResultInfo result_info = new();
    public ItemUpdatedItem[] updated_items = [];
}
