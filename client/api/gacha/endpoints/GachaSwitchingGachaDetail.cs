/*
 * Pairs the request for the switching gachas of one menu group with its response, whose list can
 * be looped over even before it is filled.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSwitchingGachaDetailRequest
    : ApiRequest<GachaSwitchingGachaDetailRequest, GachaSwitchingGachaDetailResponse>
{
    public int menu_group_id;

    public override string GetPath => "/api/gacha/switching_gacha/detail";
}

public sealed partial class GachaSwitchingGachaDetailResponse
    : ApiResponse<GachaSwitchingGachaDetailRequest, GachaSwitchingGachaDetailResponse>
{
    public GachaSwitchingGachaDetail[] gacha_list = [];
    public bool has_unreceived_charge_rewards;
}
