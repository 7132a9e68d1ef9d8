/*
 * Derives the state of a raid boss event from its dates and optional settings. Battles stop at
 * EndAt, but the event lasts until RewardEndAt so that rewards can be fetched. Related rows are
 * looked up on first use and cached.
 */
namespace MasterData;

public sealed partial class RaidBossData : IGameEvent, IGameEventExternalLink, IGameEventChallengeCountAddable
{
    public RaidType RaidType => RaidType.raid_boss;

    /// <summary>The event stays listed until its rewards can no longer be fetched.</summary>
    public bool IsWithinPeriod => ServerDateTime.IsValidWith(StartAt, RewardEndAt);

    public bool IsWithinBattlePeriod => ServerDateTime.IsValidWith(StartAt, EndAt);

    /// <summary>
    /// With EndAt on the 10th and RewardEndAt on the 15th, this holds from the 10th until just
    /// before the 15th.
    /// </summary>
    public bool IsEndToRewardEndPeriod => EndAt <= ServerDateTime.Now && ServerDateTime.Now < RewardEndAt;

    public bool HasSingleMode => SingleQuestId != 0;

    /// <summary>
    /// An unset date means single mode starts with the event.
    /// </summary>
    public DateTimeOffset SingleModeStartAt => SingleStartAt.IsDefault() ? StartAt : SingleStartAt;

    public bool IsSingleModeStarted => HasSingleMode && ServerDateTime.IsValidStartAt(SingleModeStartAt);

    public RaidQuestData? Quest => field ??= Tables.RaidQuest.FirstOrDefaultWithErrorLog(QuestId);

    /// <summary>
    /// ID 0 skips the lookup, so no error is logged.
    /// </summary>
    public RaidQuestData? SingleQuest => field ??= HasSingleMode ? Tables.RaidQuest.FirstOrDefaultWithErrorLog(SingleQuestId) : null;

    public bool IsSkeleton => RaidBossSkeletonId != 0;

    public GameEventReward PointReward => field ??= new(PointItemType, PointItemId, Point100PerDamageItemQuantity);

    public RaidBossDamageRewardGroupData[] DamageRewardGroups =>
        field ??= Tables.RaidBossDamageRewardGroup.AllWith(row => row.RaidBossId, Id);

    DateTimeOffset? IGameEvent.StartAt => StartAt;
    DateTimeOffset? IGameEvent.EndAt => EndAt;
    int IGameEventExternalLink.GachaMenuId => 0;
    int IGameEventExternalLink.LimitedGachaId => 0;

    /// <summary>
    /// The end is tested first, so Ended wins over a prohibited period; raidMode has no effect.
    /// </summary>
    public GameEventTimeZone OfCurrentZone(bool isProhibitedPeriod, RaidMode raidMode) =>
        EndAt <= ServerDateTime.Now ? new GameEventTimeZone(GameEventStatus.Ended) : GameEventTimeZone.OpenIf(!isProhibitedPeriod);
}
