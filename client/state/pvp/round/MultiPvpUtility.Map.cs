namespace Korvane.Town.MultiPvp;

public static partial class MultiPvpUtility
{
    /// <summary>How long a team walks, of which so many share a light with the lamp.</summary>
    public static float GetArrivalSeconds(int elementBonusCount)
    {
        float seconds = MultiPvpSettingType.arrival_seconds.ToValue();
        return seconds - MultiPvpSettingType.arrival_bonus_seconds_percentage.ToValue() / 100f * seconds * elementBonusCount;
    }

    /// <summary>Teams walk only in the hours of play. Never below zero.</summary>
    public static TimeSpan GetRemainingTimeSpanUntilArrival(DateTimeOffset arrivalAt)
    {
        var (war, now) = (EntityRepository.Get<MultiPvpEntity>(), ServerDateTime.Now);
        var (start, end) = (war.StartBattlePhaseAt, war.EndBattlePhaseAt);
        var walksFrom = now < start ? start : now;
        var left = arrivalAt <= now ? TimeSpan.Zero
            : start <= arrivalAt && arrivalAt <= end ? arrivalAt - walksFrom
            : arrivalAt - start.AddDays(1) + (now <= end ? end - walksFrom : TimeSpan.Zero);
        return left < TimeSpan.Zero ? TimeSpan.Zero : left;
    }

    public static IEnumerable<int> GetAdjacentSiteIds(int siteId) => MasterDataManager.Current.MultiPvpSiteLink
        .Where(link => link.Site1Id == siteId || link.Site2Id == siteId)
        .Select(link => link.Site1Id == siteId ? link.Site2Id : link.Site1Id);

    /// <summary>For each site, the next team to arrive.</summary>
    public static MultiPvpSiteEntry[] ToSituationDefenseSiteModels(IEnumerable<MultiPvpSiteEntry> entries) => [.. entries
        .GroupBy(entry => entry.to_master_site_id, (_, site) => site.MinBy(entry => entry.ArrivalScheduleAt)!)
        .OrderBy(entry => entry.ArrivalScheduleAt).ThenBy(entry => entry.to_master_site_id)];

    /// <summary>For each site, how the player's last attack and last defence ended.</summary>
    public static MultiPvpMultiPvpTopLog[] ToSituationResultSiteModels(IEnumerable<MultiPvpMultiPvpTopLog> logs) => [.. logs
        .Where(log => log.IsSituationLog)
        .GroupBy(log => (log.site_id, log.IsConqueredSituationLog), (_, group) => group.MaxBy(log => log.LogDisplayAt)!)
        .OrderBy(log => log.LogDisplayAt).ThenBy(log => log.site_id)];

    public static string PhaseToName(int phase) => LocalizationText.Get($"MultiPvpPhase{phase}");
}
