/*
 * Pairs a duplication gacha draw request with its response, which brings back the results together
 * with the gacha's refreshed state.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaDuplicationGachaExecuteRequest
    : ApiRequest<GachaDuplicationGachaExecuteRequest, GachaDuplicationGachaExecuteResponse>
{
    public ItemEntity current_item_info = new();
    public int menu_item_id;
    public GachaPaymentItemInfo payment_item_info = new();
    /// <summary>
    /// Has a counterpart in GachaDuplicationGachaDetail.step_id, as does menu_item_id.
    /// </summary>
    public int step_id;

    public override string GetPath => "/api/gacha/duplication_gacha/execute";
}

public sealed partial class GachaDuplicationGachaExecuteResponse
    : ApiResponse<GachaDuplicationGachaExecuteRequest, GachaDuplicationGachaExecuteResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// Same record type as the detail endpoint lists, so it can stand in for the entry drawn from.
    /// </summary>
    public GachaDuplicationGachaDetail gacha_detail = new();
    public GachaExecuteResultInfo result_info = new();
    public ItemUpdatedItem[] updated_items = [];
}
