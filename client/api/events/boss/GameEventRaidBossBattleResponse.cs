/*
 * Carries what raid boss battles share and books it in two stages. OnFinishResponse applies the
 * battle result, items, offers, missions and character conditions, none of which need the boss's
 * id. BookFor then takes that id from its caller and writes tries, points and records into the
 * event and the boss's model. Subclasses override SingleModeModel and IsRelieved where they have
 * more to tell.
 */
namespace Korvane.Network.Apis;

/// <summary>A battle against a raid boss: as a room's owner, as a member, or alone.</summary>
public abstract class GameEventRaidBossBattleResponse<TRequest, TResponse>
    : ApiResponse<TRequest, TResponse>, IGameEventRaidBossBattleResponse
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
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

    /// <summary>
    /// Stays 0 until BookFor runs, and RaidId reads from it, so the event cannot be told from this
    /// answer before then.
    /// </summary>
    public int RaidBossId { get; private set; }
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;
    public int HpMaxRate => hp_max_rate;
    public int DamageRate => damage_rate;
    public int RaidPoint => add_raid_point;
    public int CoopPoint => add_coop_point;
    public ItemUpdatedItem[] PointRewards => point_updated_items;
    public GameEventRaidBossDamageRankingPlayer[] DamageRankingPlayers => damage_ranking_players;
    public GameEventRaidBossJackpot Jackpot => jackpot;
    public virtual bool IsRelieved => false;
    /// <summary>
    /// Null means a battle in a room; IsSingleMode rests on this.
    /// </summary>
    public virtual SingleModeModel? SingleModeModel => null;

    public override void OnFinishResponse()
    {
        battle_result.Apply();
        point_updated_items.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: false);
        achieved_missions.ToInstantMissionEntity();
        character_rank_unit_conditions.ToUpdateEntity();
    }

    public void BookFor(int raidBossId)
    {
        // Set before events.Update, since the answer shows the event its RaidId through this
        // property. It is kept even when there is no GameEventEntity.
        RaidBossId = raidBossId;
        if (EntityRepository.Get<GameEventEntity>() is not { } events)
            return;
        events.Update(this);
        var model = events.RaidBossEvents.Get(raidBossId);
        if (SingleModeModel is { } alone)
            model.UpdateForSingleMode(alone);
        // Runs for room and single battles alike.
        model.Update(total_coop_point, coop_rank, total_raid_point, max_damage, recruiting_room_count, is_relievable);
    }
}
