/*
 * Pairs the request for the duplication gachas of one menu group with its response; gacha_list
 * starts empty, so a new response can be looped over before it is filled.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaDuplicationGachaDetailRequest
    : ApiRequest<GachaDuplicationGachaDetailRequest, GachaDuplicationGachaDetailResponse>
{
    public int menu_group_id;

    public override string GetPath => "/api/gacha/duplication_gacha/detail";
}

public sealed partial class GachaDuplicationGachaDetailResponse
    : ApiResponse<GachaDuplicationGachaDetailRequest, GachaDuplicationGachaDetailResponse>
{
    public GachaDuplicationGachaDetail[] gacha_list = [];
    public bool has_unreceived_charge_rewards;
}
