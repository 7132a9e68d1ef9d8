/*
 * Checks the flag for a physical reward against the ranking events in the master data, right after
 * deserialization.
 */
namespace Korvane.Network.Apis;

public partial class HomeResponseGameEvent : ISerializationCallbacks
{
    public bool HasRaidBossRemainingCount => raid_boss_remaining_count > 0;

    /// <summary>The event whose physical reward waits, or 0.</summary>
    public int RankingEventId { get; private set; }

    public void OnAfterDeserialize()
    {
        if (!has_physical_reward)
            return;
        // The flag stays true only while an event is in its reward period; otherwise it falls to
        // false with id 0. If several events match, the first one counts.
        var rankingEvent = MasterDataManager.Current.RaidRankingEvent.FirstOrDefault(row => row.IsWithInPhysicalRewardPeriod);
        (RankingEventId, has_physical_reward) = (rankingEvent?.Id ?? 0, rankingEvent is not null);
        if (!has_physical_reward)
            Log.Warning("リアル報酬の受け取り期間外になりました");
    }
}
