/*
 * Fetches the overall ranking of a ranking event, in the same shape as the best character ranking
 * but without a character in the request.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingEventOverallRankingRequest
    : ApiRequest<GameEventRankingEventOverallRankingRequest, GameEventRankingEventOverallRankingResponse>
{
    public int ranking_event_id;

    public override string GetPath => "/api/game_event/ranking_event/overall_ranking";
}

public sealed partial class GameEventRankingEventOverallRankingResponse
    : ApiResponse<GameEventRankingEventOverallRankingRequest, GameEventRankingEventOverallRankingResponse>
{
    /// <summary>
    /// Handed to GameEventEntity with the whole answer when the request finishes.
    /// </summary>
    public GameEventRankingEventMyRanking my_ranking = new();
    public GameEventRankingEventRankingGroup[] ranking_groups = [];
    public GameEventRankingEventRankingForReward[] ranking_groups_for_reward = [];
    public int status;
}
