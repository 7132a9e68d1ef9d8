/*
 * Fetches the player's standing in a ranking event for one mode: the overall and best character
 * places, tries, present chance and the qualifying values. When finished, it is handed to
 * GameEventEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRankingEventIndexRequest
    : ApiRequest<GameEventRankingEventIndexRequest, GameEventRankingEventIndexResponse>
{
    /// <summary>
    /// The raw number of a RaidMode.
    /// </summary>
    public int raid_mode;
    public int ranking_event_id;

    public override string GetPath => "/api/game_event/ranking_event/index";
}

public sealed partial class GameEventRankingEventIndexResponse
    : ApiResponse<GameEventRankingEventIndexRequest, GameEventRankingEventIndexResponse>
{
    /// <summary>
    /// Belongs to my_best_character_ranking; the overall place has its own status below.
    /// </summary>
    public int best_character_ranking_status;
    public GameEventChallengeCount challenge_count = new();
    public bool has_physical_reward;
    public bool is_fix_best_character;
    public GameEventRankingEventMyRanking my_best_character_ranking = new();
    public GameEventRankingEventMyRanking my_overall_ranking = new();
    public int overall_ranking_status;
    public GameEventPresentChance present_chance = new();
    public int qualifying_best_character_point;
    public int qualifying_best_character_ranking_aggregation_status;
    /// <summary>
    /// Separate from selected_best_character_id, so the two can differ.
    /// </summary>
    public int qualifying_selected_best_character_id;
    public int selected_best_character_id;
}
