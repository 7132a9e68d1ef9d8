/*
 * Requests a ranking selected by ranking_type and sub_unit_id and receives its rows, which
 * implement IOtherPlayerProfile and so can be used wherever a player profile is expected.
 */
namespace Korvane.Network.Apis;

public sealed partial class WorldGroupRankingPlayerRankingRequest
    : ApiRequest<WorldGroupRankingPlayerRankingRequest, WorldGroupRankingPlayerRankingResponse>
{
    public int ranking_type;
    public int sub_unit_id;

    public override string GetPath => "/api/world_group_ranking/player_ranking";
}

public sealed partial class WorldGroupRankingPlayerRankingResponse
    : ApiResponse<WorldGroupRankingPlayerRankingRequest, WorldGroupRankingPlayerRankingResponse>
{
    public WorldGroupRankingPlayerRanking[] ranking_list = [];
}
