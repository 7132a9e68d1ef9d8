/*
 * Computes how far a team has moved between two sites. GetProgress settles the two ends by the
 * server clock, then divides the caller's remaining seconds by the travel time from
 * GetTotalProgressTimeSpan, which leaves out one night when the trip crosses a date.
 */
namespace Korvane.Network.Apis;

/// <summary>A team on its way from one site to another.</summary>
public partial class MultiPvpSiteEntry
{
    public DateTimeOffset EnteredAt => ServerDateTime.ParseOrDefault(entered_at);
    public DateTimeOffset ArrivalScheduleAt => ServerDateTime.ParseOrDefault(arrival_schedule_at);
    public MultiPvpSiteData? FromSite => field ??= MasterDataManager.Current.MultiPvpSite.FirstOrDefaultWithErrorLog(from_master_site_id);
    public MultiPvpSiteData? ToSite => field ??= MasterDataManager.Current.MultiPvpSite.FirstOrDefaultWithErrorLog(to_master_site_id);
    public bool IsArrived => ArrivalScheduleAt <= ServerDateTime.Now;
    public bool IsSpanningDay => EnteredAt.Date < ArrivalScheduleAt.Date;
    public bool IsMySelf => Myself.Is(player_id, world_id);

    /// <summary>The time spent moving: teams rest through the night.</summary>
    public TimeSpan GetTotalProgressTimeSpan()
    {
        var total = ArrivalScheduleAt - EnteredAt;
        // If battles ran from 10:00 to 22:00, the night would be 12 hours, so a trip from 21:00 to
        // 11:00 the next day counts as 14 - 12 = 2 hours. Without an entity the full span is used.
        return IsSpanningDay && EntityRepository.Get<MultiPvpEntity>() is { } war
            ? total - (war.StartBattlePhaseAt.AddDays(1) - war.EndBattlePhaseAt) : total;
    }

    /// <summary>
    /// The remaining seconds must leave out the night as well, since the total they are divided by
    /// does.
    /// </summary>
    public float GetProgress(double remainingSeconds)
    {
        if (IsArrived)
            return 1;
        if (ServerDateTime.Now <= EnteredAt)
            return 0;
        var ahead = (float)(remainingSeconds / GetTotalProgressTimeSpan().TotalSeconds);
        // With 30 of 120 seconds left, ahead is 0.25 and progress 0.75. A ratio above 1 is capped
        // to give 0, and a negative one gives 1.
        return ahead >= 0 ? 1 - Math.Min(ahead, 1) : 1;
    }
}
