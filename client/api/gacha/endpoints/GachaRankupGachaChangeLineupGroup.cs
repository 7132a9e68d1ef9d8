/*
 * Switches a rankup gacha to another lineup group and returns rankup details as an array, the same
 * shape the detail endpoint gives, so one path can handle both.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaRankupGachaChangeLineupGroupRequest
    : ApiRequest<GachaRankupGachaChangeLineupGroupRequest, GachaRankupGachaChangeLineupGroupResponse>
{
    public int menu_item_id;
    public int to_lineup_group_id;

    public override string GetPath => "/api/gacha/rankup_gacha/change_lineup_group";
}

public sealed partial class GachaRankupGachaChangeLineupGroupResponse
    : ApiResponse<GachaRankupGachaChangeLineupGroupRequest, GachaRankupGachaChangeLineupGroupResponse>
{
    public GachaRankupGachaDetail[] gacha_list = [];
}
