/*
 * Collects the news of the map: log lines, notices to pop up, sites that changed hands and sites
 * newly in sight. UpdateLog stores incoming logs and queues notices for the fresh ones, while
 * SetOwnedSites compares a player's old and new sites and records the differences. Each kind of
 * news waits in its own collection until the screen dequeues or removes it, so an entry that is
 * not removed keeps being reported.
 */
namespace Pellox.Network.Models;

// What has happened on the map. The screen takes each piece of news away once it has shown it.
public sealed partial class MultiPvpMapInformation
{
    /// <summary>
    /// Keyed by log id, so a log that arrives by two routes is kept once, in order of first
    /// arrival.
    /// </summary>
    readonly OrderedDictionary<long, MultiPvpMultiPvpTopLog> logs = [];
    readonly OrderedDictionary<int, ChangeOwnerSiteInformation> ownerChanges = [];
    readonly Queue<MultiPvpNotificationModel> notifications = [];
    readonly HashSet<int> unknownReleasedSiteIds = [];

    public IReadOnlyList<MultiPvpMultiPvpTopLog> LogList => logs.Values;
    /// <summary>
    /// Uses Max because history may add older logs after newer ones, so the last entry need not be
    /// the latest. An empty log gives 0.
    /// </summary>
    public long LatestLogId => logs.Keys.DefaultIfEmpty().Max();
    public IReadOnlyList<MultiPvpMultiPvpTopLog> SituationLogList { get; private set; } = [];
    public IReadOnlyList<ChangeOwnerSiteInformation> ChangeOwnerSiteInformationList => ownerChanges.Values;

    /// <summary>Sites that have newly come into sight.</summary>
    public IReadOnlySet<int> UnknownReleasedSiteIds => unknownReleasedSiteIds;

    public void UpdateLog(MultiPvpMultiPvpTopLog[] incoming, bool isNotify, DateTimeOffset lastLogDisplayAt)
    {
        foreach (var log in incoming)
        {
            // TryAdd stands first so that the log is stored whatever the later checks say. A
            // notice then needs a live update, a display time after the last one shown, and a kind
            // of event that has a notice.
            if (logs.TryAdd(log.log_id, log) && isNotify && lastLogDisplayAt < log.LogDisplayAt && NotificationOf(log) is { } type)
                notifications.Enqueue(new(type, log.Site, GetPlayer(log.attack_player_id, log.attack_world_id)));
        }
        // Sent once for the whole batch, even if it held nothing new.
        Broker.Default.Publish(new UpdateMultiPvpLogMessage());
    }

    /// <summary>
    /// Gives the oldest notice and removes it, so each is handed out once; null when none is left.
    /// </summary>
    public MultiPvpNotificationModel? DequeueNotification() => notifications.TryDequeue(out var oldest) ? oldest : null;

    public void ViewedSituationLog() => SituationLogList = [];

    public bool IsUnknownReleasedSite(int siteId) => unknownReleasedSiteIds.Contains(siteId);

    public void RemoveUnknownReleasedSiteId(int siteId) => unknownReleasedSiteIds.Remove(siteId);

    public ChangeOwnerSiteInformation? GetChangeOwnerSiteInformation(int siteId) => ownerChanges.GetValueOrDefault(siteId);

    public bool IsChangeOwnerSite(int siteId) => ownerChanges.ContainsKey(siteId);

    public void RemoveChangeOwnerSiteInformation(int siteId) => ownerChanges.Remove(siteId);

    /// <summary>
    /// The first matching case wins, and logs that match none are kept without a notice.
    /// </summary>
    static MultiPvpNotificationType? NotificationOf(MultiPvpMultiPvpTopLog log) => log switch
    {
        { ProgressStatus: MultiPvpProgressStatus.site_entry, IsDefenderMySelf: true } => MultiPvpNotificationType.SiteRaid,
        { IsDefenseFailedSiteSituationLog: true } => MultiPvpNotificationType.DefenseFailed,
        { IsConqueredSuccessSituationLog: true } => MultiPvpNotificationType.ConqueredSuccess,
        { IsConqueredFailedSituationLog: true } => MultiPvpNotificationType.ConqueredFailed,
        _ => null,
    };

    /// <summary>
    /// If a player had sites 1 and 2 and now has 2 and 3, site 3 gets them as current owner and
    /// site 1 as previous owner. When the new owner of site 1 is processed, the same record is
    /// completed, whichever of the two comes first. Players outside the battle group are ignored.
    /// </summary>
    void SetOwnedSites(MultiPvpMapDifferencePlayerSiteInfoPlayerSite owned)
    {
        if (GetPlayer(owned.player_id, owned.world_id) is not { } player)
            return;
        foreach (var gained in owned.site_ids.Except(player.multi_pvp_site_ids))
            ChangeOf(gained).CurrentOwnerPlayer = player;
        foreach (var lost in player.multi_pvp_site_ids.Except(owned.site_ids))
            ChangeOf(lost).PrevOwnerPlayer = player;
        // Only after both comparisons, which need the old list. GetOwnerPlayer reads this list, so
        // ownership changes here.
        player.multi_pvp_site_ids = owned.site_ids;

        // Reuses the record that is waiting for the site, so that both owners end up in one.
        ChangeOwnerSiteInformation ChangeOf(int siteId) => ownerChanges.GetValueOrDefault(siteId) ?? (ownerChanges[siteId] = new(siteId));
    }

    /// <summary>
    /// Either owner may be null, as when a site had no owner before or its other side has not been
    /// processed.
    /// </summary>
    public sealed class ChangeOwnerSiteInformation(int siteId)
    {
        public int SiteId => siteId;
        public MultiPvpMultiPvpBattleGroupPlayer? PrevOwnerPlayer { get; set; }
        public MultiPvpMultiPvpBattleGroupPlayer? CurrentOwnerPlayer { get; set; }
        public bool IsRelatedMySelf => PrevOwnerPlayer?.IsMySelf == true || CurrentOwnerPlayer?.IsMySelf == true;
    }
}
