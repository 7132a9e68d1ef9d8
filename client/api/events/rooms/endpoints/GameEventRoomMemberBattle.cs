namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomMemberBattleRequest
    : ApiRequest<GameEventRoomMemberBattleRequest, GameEventRoomMemberBattleResponse>
{
    public int room_id;

    public override string GetPath => "/api/game_event/room/member_battle";
}

public sealed partial class GameEventRoomMemberBattleResponse
    : ApiResponse<GameEventRoomMemberBattleRequest, GameEventRoomMemberBattleResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GameEventBattleResult battle_result = new();
    public GameEventChallengeCount challenge_count = new();
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public HotdealHotdealProduct[] hotdeals = [];
    public GameEventRankingEventMyRanking my_best_character_ranking = new();
    public GameEventRankingEventMyRanking my_overall_ranking = new();
    public int raid_id;
    public int raid_mode;
    public int raid_type;
    public int status;
}
