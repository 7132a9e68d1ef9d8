/*
 * Gives each raid boss event one model, created on first request, that holds the last top answer
 * and the single mode record before it. Battles write their results into that answer rather than
 * fetching a new one. Whether rooms are recruiting is also passed on to the event list and to the
 * home entity, so that those agree with the model, and a message then tells subscribers.
 */
namespace Korvane.Network.Models;

public sealed class RaidBossEvents
{
    readonly Dictionary<int, RaidBossEventModel> models = [];

    public RaidBossEventModel Get(int eventId) => models.GetValueOrDefault(eventId) ?? (models[eventId] = new(eventId));
}

/// <summary>The last top answer of a raid boss, kept up to date by the battles since.</summary>
public sealed class RaidBossEventModel(int eventId)
{
    public int EventId => eventId;
    /// <summary>
    /// A lookup that finds nothing is not kept and is tried again at the next read.
    /// </summary>
    public RaidBossData? RaidBoss => field ??= RaidType.raid_boss.ToGameEvent(eventId).AsRaidBoss();
    public GameEventRaidBossTopResponse? TopResponse { get; private set; }
    public long PreviousSingleMaxDamage { get; private set; }
    public int PreviousSingleDamageBorderline { get; private set; }

    GameEventRaidBossExtraInfo? ListedInfo =>
        EntityRepository.Get<GameEventEntity>()?.Find(eventId, RaidType.raid_boss, RaidMode.multi)?.raid_boss;

    public void Update(GameEventRaidBossTopResponse response)
    {
        TopResponse = response;
        RememberSingleRecord(response);
        UpdateHasRecruitingFromRoomCount(response.recruiting_room_count);
    }

    /// <summary>
    /// Without a top answer the battle's values are not stored here, but the listed points and the
    /// recruiting flag are still updated.
    /// </summary>
    public void Update(int coopPoint, int coopRank, int raidPoint, long maxDamage, int recruitingRoomCount, bool isRelievable)
    {
        if (TopResponse is { } top)
        {
            (top.coop_point, top.coop_rank, top.raid_point, top.max_damage) = (coopPoint, coopRank, raidPoint, maxDamage);
            (top.recruiting_room_count, top.is_relievable) = (recruitingRoomCount, isRelievable);
        }
        ListedInfo?.raid_point = raidPoint;
        UpdateHasRecruitingFromRoomCount(recruitingRoomCount);
    }

    public void UpdateForSingleMode(SingleModeModel model)
    {
        if (TopResponse is not { } top)
            return;
        // Must come before the new values are written. With 5000 held and 8000 scored, the
        // previous record becomes 5000 and the answer holds 8000; in the other order both would be
        // 8000.
        RememberSingleRecord(top);
        (top.single_damage_rank, top.single_max_damage) = (model.DamageRank, model.MaxDamage);
        top.single_damage_reward_received_borderline = model.DamageRewardReceivedBorderline;
    }

    public void UpdateHasRecruiting(bool hasRecruiting)
    {
        ListedInfo?.has_coop = hasRecruiting;
        EntityRepository.GetOrNull<HomeEntity>()?.UpdateRaidBossHasCoop(hasRecruiting);
    }

    public void UpdateHasRecruitingFromRoomCount(int count)
    {
        UpdateHasRecruiting(count > 0);
        // Only zero is written here, for callers that bring nothing but a count; both Update
        // methods have already stored theirs in the answer.
        if (count == 0)
            TopResponse?.recruiting_room_count = 0;
        PublishMessage();
    }

    public void PublishMessage() => Broker.Default.Publish(new UpdateRaidBossEventModelMessage(this));

    void RememberSingleRecord(GameEventRaidBossTopResponse top) =>
        (PreviousSingleMaxDamage, PreviousSingleDamageBorderline) = (top.single_max_damage, top.single_damage_reward_received_borderline);
}
