/*
 * Starts the battle of a room, named by its id and key together, and answers with the finished
 * outcome. OnFinishResponse books the rewards and missions. The totals, coop_rank, max_damage,
 * recruiting_room_count and is_relievable reach the boss's model through
 * GameEventRaidBossRoomProxy.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomStartRequest
    : ApiRequest<GameEventRaidBossRoomStartRequest, GameEventRaidBossRoomStartResponse>
{
    public long room_id;
    public int room_key;

    public override string GetPath => "/api/game_event/raid_boss/room/start";
}

public sealed partial class GameEventRaidBossRoomStartResponse
    : ApiResponse<GameEventRaidBossRoomStartRequest, GameEventRaidBossRoomStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    /// <summary>
    /// This battle's gain, for showing; the model is given total_coop_point, so the two must not be
    /// added up.
    /// </summary>
    public int add_coop_point;
    public int add_raid_point;
    public GameEventBattleResult battle_result = new();
    public GameEventChallengeCount challenge_count = new();
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public int coop_rank;
    public GameEventRaidBossDamageRankingPlayer[] damage_ranking_players = [];
    public int damage_rate;
    public HotdealHotdealProduct[] hotdeals = [];
    public int hp_max_rate;
    public bool is_relievable;
    public GameEventRaidBossJackpot jackpot = new();
    public long max_damage;
    public ItemConvertedItem[] point_converted_items = [];
    public ItemUpdatedItem[] point_updated_items = [];
    public int recruiting_room_count;
    public int total_coop_point;
    public int total_raid_point;
}
