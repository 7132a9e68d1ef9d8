/*
 * Loads the guild ranking of one raid. The group's own name, points and rank stand beside the
 * ranking groups, whose entries sit one level down in each group's ranking_entities array.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventRankingIndexRequest
    : ApiRequest<GameEventGuildEventRankingIndexRequest, GameEventGuildEventRankingIndexResponse>
{
    public int raid_id;

    public override string GetPath => "/api/game_event/guild_event/ranking/index";
}

public sealed partial class GameEventGuildEventRankingIndexResponse
    : ApiResponse<GameEventGuildEventRankingIndexRequest, GameEventGuildEventRankingIndexResponse>
{
    public int aggregation_status;
    public string group_name = "";
    public int group_point;
    public int group_rank;
    public GameEventGuildEventRankingGroup[] ranking_groups = [];
}
