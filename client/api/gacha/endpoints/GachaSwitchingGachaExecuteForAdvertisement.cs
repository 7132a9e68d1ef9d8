/*
 * Draws from a switching gacha by way of an advertisement, so the request names the lineup and
 * payment unit but carries no payment item. The response has the same fields as the ordinary draw,
 * so both can be handled alike.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSwitchingGachaExecuteForAdvertisementRequest
    : ApiRequest<GachaSwitchingGachaExecuteForAdvertisementRequest, GachaSwitchingGachaExecuteForAdvertisementResponse>
{
    public int lineup_id;
    public int menu_item_id;
    public int payment_unit_id;

    public override string GetPath => "/api/gacha/switching_gacha/execute_for_advertisement";
}

public sealed partial class GachaSwitchingGachaExecuteForAdvertisementResponse
    : ApiResponse<GachaSwitchingGachaExecuteForAdvertisementRequest, GachaSwitchingGachaExecuteForAdvertisementResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GachaSwitchingGachaDetail gacha_detail = new();
    public GachaExecuteResultInfo result_info = new();
    public ItemUpdatedItem[] updated_items = [];
}
