/*
 * Fetches the ranking for one best character in a ranking event, with the player's own place,
 * blocks of ranked players and the scores at reward borders.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingEventBestCharacterRankingRequest
    : ApiRequest<GameEventRankingEventBestCharacterRankingRequest, GameEventRankingEventBestCharacterRankingResponse>
{
    public int best_character_id;
    public int ranking_event_id;

    public override string GetPath => "/api/game_event/ranking_event/best_character_ranking";
}

public sealed partial class GameEventRankingEventBestCharacterRankingResponse
    : ApiResponse<GameEventRankingEventBestCharacterRankingRequest, GameEventRankingEventBestCharacterRankingResponse>
{
    public GameEventRankingEventMyRanking my_ranking = new();
    public GameEventRankingEventRankingGroup[] ranking_groups = [];
    /// <summary>
    /// Holds only places and scores, so the players must be read from ranking_groups.
    /// </summary>
    public GameEventRankingEventRankingForReward[] ranking_groups_for_reward = [];
    public int status;
}
