/*
 * Pairs the request for the stepup gachas of one menu group with its response, whose list is empty
 * rather than null until filled.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaStepupGachaDetailRequest : ApiRequest<GachaStepupGachaDetailRequest, GachaStepupGachaDetailResponse>
{
    public int menu_group_id;

    public override string GetPath => "/api/gacha/stepup_gacha/detail";
}

public sealed partial class GachaStepupGachaDetailResponse : ApiResponse<GachaStepupGachaDetailRequest, GachaStepupGachaDetailResponse>
{
    public GachaStepupGachaDetail[] gacha_list = [];
    public bool has_unreceived_charge_rewards;
}
