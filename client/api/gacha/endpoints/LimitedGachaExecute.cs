/*
 * Pairs a limited gacha draw request with its response, which returns the rewards, changed items
 * and the gacha's new state.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaExecuteRequest : ApiRequest<LimitedGachaExecuteRequest, LimitedGachaExecuteResponse>
{
    public ItemEntity current_item_info = new();
    /// <summary>
    /// The matching LimitedGachaPaymentUnit gives a max_execute_count for this.
    /// </summary>
    public int execute_count;
    public bool is_stop_empty_pickup;
    public int limited_gacha_id;
    public int lineup_id;
    public GachaPaymentItemInfo payment_item_info = new();
    public int payment_unit_id;
    /// <summary>
    /// Matches LimitedGachaRedeemingItem.redeeming_item_id within the chosen payment unit.
    /// </summary>
    public int redeeming_item_id;

    public override string GetPath => "/api/limited_gacha/execute";
}

public sealed partial class LimitedGachaExecuteResponse : ApiResponse<LimitedGachaExecuteRequest, LimitedGachaExecuteResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public LimitedGachaDetail gacha_detail = new();
    public bool is_reseted;
    /// <summary>
    /// A flat reward list, unlike the GachaExecuteResultInfo other draws return.
    /// </summary>
    public LimitedGachaRewardInfo[] reward_info_list = [];
    public ItemUpdatedItem[] updated_items = [];
}
