/*
 * Pairs a switching gacha draw request with its response, which returns the rewards and the
 * gacha's new state.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSwitchingGachaExecuteRequest
    : ApiRequest<GachaSwitchingGachaExecuteRequest, GachaSwitchingGachaExecuteResponse>
{
    public ItemEntity current_item_info = new();
    public bool is_freeplay;
    public int lineup_id;
    /// <summary>
    /// Matches the id of the same name in the payment unit's lineup_redeeming_items;
    /// redeeming_item_detail_id is a separate choice.
    /// </summary>
    public int lineup_redeeming_item_detail_id;
    public int menu_item_id;
    public GachaPaymentItemInfo payment_item_info = new();
    /// <summary>
    /// Payment units hang off each lineup here, so pick this from the lineup named by lineup_id.
    /// </summary>
    public int payment_unit_id;
    public int redeeming_item_detail_id;
    public bool use_discount_ticket;

    public override string GetPath => "/api/gacha/switching_gacha/execute";
}

public sealed partial class GachaSwitchingGachaExecuteResponse
    : ApiResponse<GachaSwitchingGachaExecuteRequest, GachaSwitchingGachaExecuteResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GachaSwitchingGachaDetail gacha_detail = new();
    public GachaExecuteResultInfo result_info = new();
    public ItemUpdatedItem[] updated_items = [];
}
