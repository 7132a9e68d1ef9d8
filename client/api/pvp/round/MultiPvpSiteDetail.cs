/*
 * Works out what a site is showing from its raw times, its arriving teams and its last fight. Mode
 * is the centre: it tests the states in a fixed order, and IsSiteReplacing, IsBattleResult and
 * IsInBattle compare against it. Times are parsed and checked against the clock on every read, so
 * Mode can change without new data, while the site, its level and the sorted entries are kept
 * after first use.
 */
namespace Korvane.Network.Apis;

public enum SiteDetailMode { Default, WaitRequest, InBattle, Result, Replacing }

public partial class MultiPvpSiteDetail
{
    public MultiPvpSiteData? Site => field ??= MasterDataManager.Current.MultiPvpSite.FirstOrDefaultWithErrorLog(site_id);
    public MultiPvpSiteLevelData? SiteLevel =>
        field ??= MasterDataManager.Current.MultiPvpSiteLevel.RequiredWith(row => row.Level, site_level);
    public DateTimeOffset NextRequestAt => ServerDateTime.ParseOrDefault(next_request_at);
    public DateTimeOffset SiteReplaceStartAt => ServerDateTime.ParseOrDefault(site_replace_start_at);
    public DateTimeOffset SiteReplaceCompletedAt => ServerDateTime.ParseOrDefault(site_replace_completed_at);

    /// <summary>Unset unless the last thing that happened here was a fight.</summary>
    public DateTimeOffset BattleResultStartAt =>
        last_site_history.ProgressStatus is MultiPvpProgressStatus.attack_win or MultiPvpProgressStatus.defense_win
            ? last_site_history.LogDisplayAt
            : default;

    /// <summary>
    /// The result window lasts next_battle_start_seconds from the fight's log time; if that were
    /// 60, a fight logged at 12:00:00 would have a window ending at 12:01:00.
    /// </summary>
    public DateTimeOffset BattleResultEndAt =>
        BattleResultStartAt.IsDefault() ? default : BattleResultStartAt.AddSeconds(MultiPvpSettingType.next_battle_start_seconds.ToValue());

    /// <summary>
    /// The earliest arrival comes first, which IsArrival depends on, and id settles equal times.
    /// The array is kept, so later changes to site_entries are not seen.
    /// </summary>
    public MultiPvpSiteDetailSiteEntry[] OrderedSiteEntries =>
        field ??= [.. site_entries.OrderBy(entry => entry.ArrivalScheduleAt).ThenBy(entry => entry.id)];

    /// <summary>
    /// Testing the first entry is enough, as none after it is due earlier; an empty list gives
    /// false.
    /// </summary>
    public bool IsArrival => OrderedSiteEntries is [{ IsArrival: true }, ..];
    public bool IsSiteReplacing => Mode == SiteDetailMode.Replacing;
    public bool IsBattleResult => Mode == SiteDetailMode.Result;
    public bool IsInBattle => Mode == SiteDetailMode.InBattle;

    public SiteDetailMode Mode
    {
        get
        {
            // Replacement is tested first, so it hides both a fight result and an arrived team.
            if (ServerDateTime.IsValidWithNotDefault(SiteReplaceStartAt, SiteReplaceCompletedAt))
                return SiteDetailMode.Replacing;
            if (ServerDateTime.IsValidWithNotDefault(BattleResultStartAt, BattleResultEndAt))
                return SiteDetailMode.Result;
            // An arrived team counts as in battle only once the result window of the previous
            // fight is over.
            if (IsArrival)
                return SiteDetailMode.InBattle;
            // After the window, with no team arrived, the result stays up as long as the site
            // still has defence decks.
            if (!BattleResultStartAt.IsDefault() && site_defense_info.decks.Length > 0)
                return SiteDetailMode.Result;
            return NextRequestAt.IsDefault() ? SiteDetailMode.Default : SiteDetailMode.WaitRequest;
        }
    }
}

public partial class MultiPvpSiteDetailSiteEntry
{
    public DateTimeOffset ArrivalScheduleAt => ServerDateTime.ParseOrDefault(arrival_schedule_at);
    public bool IsArrival => ServerDateTime.IsValidStartAt(ArrivalScheduleAt);
}

public partial class MultiPvpSiteHistory
{
    public DateTimeOffset LogDisplayAt => ServerDateTime.ParseOrDefault(log_display_at);
    public MultiPvpProgressStatus ProgressStatus => (MultiPvpProgressStatus)progress_status;
    public MultiPvpSiteData? Site => field ??= MasterDataManager.Current.MultiPvpSite.FirstOrDefaultWithErrorLog(site_id);
}
