/*
 * Applies the outcome of tower and area-event runs to the client's entities once a response
 * finishes. Each OnFinishResponse follows one order: event entity, experience, items, hot deals,
 * achieved missions. The properties cast raw integers to enums so that callers can read the
 * responses through shared interfaces.
 */
namespace Korvane.Network.Apis;

public partial class GameEventTowerQuickStartResponse : IGameEventBattleResponse
{
    public int RaidId => raid_id;
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;

    public override void OnFinishResponse()
    {
        // If Get gives null, only this update is skipped; the steps below still run.
        EntityRepository.Get<GameEventEntity>()?.Update(this);
        battle_result.ApplyExp();
        battle_result.drop_items.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: true);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class GameEventTowerSkipStartResponse : IGameEventResponse
{
    public int RaidId => raid_id;
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    /// <summary>
    /// Unpacks the challenge count into two plain values, where the battle responses hand out the
    /// whole record.
    /// </summary>
    public int RemainingChallengeCount => challenge_count.remaining_count;
    public bool IsUnlimitedChallengeable => challenge_count.is_unlimited;

    public override void OnFinishResponse()
    {
        EntityRepository.Get<GameEventEntity>()?.Update(this);
        // A skip reports its experience as two totals, and both are passed on: 1,000 before and
        // 1,300 after go in as they are, not as a gain of 300.
        EntityRepository.Get<PlayerEntity>()?.UpdateRankExp(skip_result.before_exp, skip_result.after_exp);
        skip_result.drop_items.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: true);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class GameEventAreaEventQuickStartResponse : IGameEventBattleResponse
{
    public int RaidId => raid_id;
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;

    public override void OnFinishResponse()
    {
        EntityRepository.Get<GameEventEntity>()?.Update(this);
        // A second update of the same entity, for the area event's own state; the general one
        // above comes first.
        EntityRepository.Get<GameEventEntity>()?.UpdateAreaEventFromBattleResponse(this);
        battle_result.ApplyExp();
        battle_result.drop_items.ToItemsUpdateEntity();
        // Items arrive in two lists, drops and total-point rewards, and each needs its own call or
        // its items would not be booked.
        total_point_rewards.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: true);
        achieved_missions.ToInstantMissionEntity();
    }
}
