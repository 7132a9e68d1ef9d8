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
    : ApiResponse<GameEventQuestQuickStartRequest, GameEventQuestQuickStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GameEventBattleResult battle_result = new();
    public GameEventChallengeCount challenge_count = new();
    public HotdealHotdealProduct[] hotdeals = [];
    public GameEventRankingEventMyRanking my_best_character_ranking = new();
    public GameEventRankingEventMyRanking my_overall_ranking = new();
    public GameEventPresentChance present_chance = new();
    public int raid_id;
    public int raid_mode;
    public int raid_type;
}
