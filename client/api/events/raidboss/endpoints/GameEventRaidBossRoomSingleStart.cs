/*
 * Fights one boss alone, naming it by raid_boss_id where the room battles send a room's id and
 * key. The answer holds what the battle added, the totals after it, and the figures that
 * SingleModeModel gathers. OnFinishResponse books the rewards but not the totals.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomSingleStartRequest
    : ApiRequest<GameEventRaidBossRoomSingleStartRequest, GameEventRaidBossRoomSingleStartResponse>
{
    public int raid_boss_id;

    public override string GetPath => "/api/game_event/raid_boss/room/single_start";
}

public sealed partial class GameEventRaidBossRoomSingleStartResponse
    : ApiResponse<GameEventRaidBossRoomSingleStartRequest, GameEventRaidBossRoomSingleStartResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int add_coop_point;
    public int add_raid_point;
    public GameEventBattleResult battle_result = new();
    public GameEventChallengeCount challenge_count = new();
    public CharacterCharacterRankUnitCondition[] character_rank_unit_conditions = [];
    public int coop_rank;
    public ItemConvertedItem[] damage_converted_items = [];
    /// <summary>
    /// Row 0 gives the damage shown for the single battle; an empty array gives 0.
    /// </summary>
    public GameEventRaidBossDamageRankingPlayer[] damage_ranking_players = [];
    public int damage_rate;
    public ItemUpdatedItem[] damage_updated_items = [];
    public HotdealHotdealProduct[] hotdeals = [];
    public int hp_max_rate;
    public bool is_relievable;
    public GameEventRaidBossJackpot jackpot = new();
    public long max_damage;
    public ItemConvertedItem[] point_converted_items = [];
    public ItemUpdatedItem[] point_updated_items = [];
    public int recruiting_room_count;
    public int single_damage_rank;
    public int single_damage_reward_received_borderline;
    /// <summary>
    /// The one that SingleModeModel takes as MaxDamage; max_damage is a separate figure.
    /// </summary>
    public long single_max_damage;
    public int total_coop_point;
    public int total_raid_point;
}
