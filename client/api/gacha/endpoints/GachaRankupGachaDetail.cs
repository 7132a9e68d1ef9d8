/*
 * Pairs the request for the rankup gachas of one menu group with its response, whose list is empty
 * rather than null until filled.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaRankupGachaDetailRequest : ApiRequest<GachaRankupGachaDetailRequest, GachaRankupGachaDetailResponse>
{
    public int menu_group_id;

    public override string GetPath => "/api/gacha/rankup_gacha/detail";
}

public sealed partial class GachaRankupGachaDetailResponse : ApiResponse<GachaRankupGachaDetailRequest, GachaRankupGachaDetailResponse>
{
    public GachaRankupGachaDetail[] gacha_list = [];
    public bool has_unreceived_charge_rewards;
}
