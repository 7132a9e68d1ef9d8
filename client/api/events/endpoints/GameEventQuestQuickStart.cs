/*
 * Starts a raid quest directly, without a room id in the request. Besides the shared battle reply
 * it brings the player's character and overall rankings and a present chance, each starting as an
 * empty object rather than null.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventQuestQuickStartRequest : ApiRequest<GameEventQuestQuickStartRequest, GameEventQuestQuickStartResponse>
{
    public int quest_id;
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/quest/quick_start";
}

public sealed partial class GameEventQuestQuickStartResponse
    : GameEventBattleResponse<GameEventQuestQuickStartRequest, GameEventQuestQuickStartResponse>
{
    public GameEventRankingEventMyRanking my_best_character_ranking = new();
    public GameEventRankingEventMyRanking my_overall_ranking = new();
    public GameEventPresentChance present_chance = new();
}
