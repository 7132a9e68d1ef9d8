namespace Korvane.Network.Apis;

public sealed partial class GvgBattleGroupRankingSiteRequest
    : ApiRequest<GvgBattleGroupRankingSiteRequest, GvgBattleGroupRankingSiteResponse>
{
    public int battle_group_id;
    public long player_guild_id;

    public override string GetPath => "/api/gvg/battle_group_ranking/site";
}

public sealed partial class GvgBattleGroupRankingSiteResponse
    : ApiResponse<GvgBattleGroupRankingSiteRequest, GvgBattleGroupRankingSiteResponse>
{
    public GvgBattleGroupRankingSite[] current_ranking = [];
    public GvgBattleGroupRankingSite[] lastweek_ranking = [];
}
