/*
 * Pairs a stepup draw request with its response, which returns the rewards and the gacha's state,
 * including its step and round.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaStepupGachaExecuteRequest : ApiRequest<GachaStepupGachaExecuteRequest, GachaStepupGachaExecuteResponse>
{
    public ItemEntity current_item_info = new();
    /// <summary>
    /// Comes from a lineup nested inside the detail's lineup_groups.
    /// </summary>
    public int lineup_id;
    public int menu_item_id;
    public GachaPaymentItemInfo payment_item_info = new();
    public int redeeming_item_detail_id;
    /// <summary>
    /// The detail's ticket_info.discount_ticket_info tells whether a discount ticket is active.
    /// </summary>
    public bool use_discount_ticket;

    public override string GetPath => "/api/gacha/stepup_gacha/execute";
}

public sealed partial class GachaStepupGachaExecuteResponse : ApiResponse<GachaStepupGachaExecuteRequest, GachaStepupGachaExecuteResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GachaStepupGachaDetail gacha_detail = new();
    public GachaExecuteResultInfo result_info = new();
    public ItemUpdatedItem[] updated_items = [];
}
