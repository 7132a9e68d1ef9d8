namespace Korvane.Network.Apis;

public sealed partial class GvgBattleGroupRankingGuildRequest
    : ApiRequest<GvgBattleGroupRankingGuildRequest, GvgBattleGroupRankingGuildResponse>
{
    public int battle_group_id;
    public long player_guild_id;

    public override string GetPath => "/api/gvg/battle_group_ranking/guild";
}

public sealed partial class GvgBattleGroupRankingGuildResponse
    : ApiResponse<GvgBattleGroupRankingGuildRequest, GvgBattleGroupRankingGuildResponse>
{
    public GvgBattleGroupRankingGuild[] current_ranking = [];
    public GvgBattleGroupRankingGuild[] lastweek_ranking = [];
}
