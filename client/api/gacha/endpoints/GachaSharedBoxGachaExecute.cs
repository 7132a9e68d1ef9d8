/*
 * Pairs a shared-box draw request with its response, which returns the rewards and the boxes'
 * state after the draw.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSharedBoxGachaExecuteRequest
    : ApiRequest<GachaSharedBoxGachaExecuteRequest, GachaSharedBoxGachaExecuteResponse>
{
    public ItemEntity current_item_info = new();
    public int menu_item_id;
    public GachaPaymentItemInfo payment_item_info = new();
    /// <summary>
    /// Identifies one of the detail's payment_units.
    /// </summary>
    public int payment_unit_id;
    public int redeeming_item_detail_id;
    /// <summary>
    /// Has its counterpart in GachaSharedBoxGachaDetail.shared_box_revision; gacha_detail in the
    /// response carries a revision again, for use in the next draw.
    /// </summary>
    public string shared_box_revision = "";

    public override string GetPath => "/api/gacha/shared_box_gacha/execute";
}

public sealed partial class GachaSharedBoxGachaExecuteResponse
    : ApiResponse<GachaSharedBoxGachaExecuteRequest, GachaSharedBoxGachaExecuteResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GachaSharedBoxGachaDetail gacha_detail = new();
    public GachaExecuteResultInfo result_info = new();
    public ItemUpdatedItem[] updated_items = [];
}
