/*
 * Pairs the request for the shared-box gachas of one menu group with its response; the entries
 * also have typed views for reset time and pickup units.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSharedBoxGachaDetailRequest
    : ApiRequest<GachaSharedBoxGachaDetailRequest, GachaSharedBoxGachaDetailResponse>
{
    public int menu_group_id;

    public override string GetPath => "/api/gacha/shared_box_gacha/detail";
}

public sealed partial class GachaSharedBoxGachaDetailResponse
    : ApiResponse<GachaSharedBoxGachaDetailRequest, GachaSharedBoxGachaDetailResponse>
{
    public GachaSharedBoxGachaDetail[] gacha_list = [];
    public bool has_unreceived_charge_rewards;
}
