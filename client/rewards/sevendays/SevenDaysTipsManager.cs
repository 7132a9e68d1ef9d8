/*
 * Remembers in the player prefs which campaign schedules have had their tips read. Load gives the
 * stored list or an empty one, and both changing methods go through Keep, which writes only when
 * the list really differs.
 */
namespace Korvane.Town.Mission;

/// <summary>The campaigns whose tips the player has read to the end.</summary>
public sealed class SevenDaysTipsManager
{
    [Stored] List<int> scheduleIds = [];

    public static SevenDaysTipsManager Load() =>
        PlayerPrefsJson.GetPrefs<SevenDaysTipsManager>(PlayerPrefsKeys.SevenDaysChallengeTips) ?? new();

    public bool HasTips(int scheduleId) => scheduleIds.Contains(scheduleId);

    /// <summary>
    /// Union drops duplicates, so adding a known id gives the same sequence and Keep writes
    /// nothing.
    /// </summary>
    public void AddScheduleId(int scheduleId) => Keep(scheduleIds.Union([scheduleId]));

    /// <summary>Forgets the campaigns that have closed, unless all have.</summary>
    public void DeleteExpired()
    {
        // Stored 3, 5 and 8 with 5 and 8 open leaves 5 and 8. Without home data nothing is
        // dropped.
        if (EntityRepository.GetOrNull<HomeEntity>() is { HasOpenedCampaignMissions: true } home)
            Keep(scheduleIds.Intersect(home.OpenedCampaignMissions.Select(campaign => campaign.schedule_id)));
    }

    void Keep(IEnumerable<int> ids)
    {
        var kept = ids.ToList();
        if (kept.SequenceEqual(scheduleIds))
            return;
        // The field must be set before SetPrefs, which is handed this whole object to store.
        scheduleIds = kept;
        PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.SevenDaysChallengeTips, this);
        Settings.Save();
    }
}
