namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomStartRequest : ApiRequest<GameEventRoomStartRequest, GameEventRoomStartResponse>
{
    public int room_id;

    public override string GetPath => "/api/game_event/room/start";
}

public sealed partial class GameEventRoomStartResponse : ApiResponse<GameEventRoomStartRequest, GameEventRoomStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GameEventBattleResult battle_result = new();
    public GameEventChallengeCount challenge_count = new();
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public HotdealHotdealProduct[] hotdeals = [];
    public GameEventRankingEventMyRanking my_best_character_ranking = new();
    public GameEventRankingEventMyRanking my_overall_ranking = new();
    public GameEventPresentChance present_chance = new();
    public int raid_id;
    public int raid_mode;
    public int raid_type;
}
