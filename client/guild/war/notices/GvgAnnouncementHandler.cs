/*
 * Turns war messages into a queue of announcements about sites that concern the player's guild.
 * OnSiteUnits and OnOwner read the already updated War, adjust what is waiting and call Add, whose
 * message lets a free banner fetch the news through Dequeue. A site has at most one waiting
 * Defending entry, and news of its owner replaces whatever waits for it. New entries arise only
 * while the internal status is conquer.
 */
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

public enum AnnouncementType { Defending, DefenseFailed, AttackSuccess }

/// <summary>Decides which news of the player's guild deserve a banner, and keeps them until it is free.</summary>
public sealed class GvgAnnouncementHandler : Component
{
    static readonly TimeSpan DefendingSiteAnnouncementInterval = TimeSpan.FromSeconds(20);

    /// <summary>
    /// An unknown site yields the default pair, a time in year 1 and a count of 0, so its first
    /// attackers are announced at once.
    /// </summary>
    readonly Dictionary<int, (DateTimeOffset LastRiseAt, int AttackerCount)> defendingSites = [];
    readonly List<AnnouncementParameter> announcements = [];

    static bool IsConquer => War.InternalStatus == GvgServerInternalStatus.conquer;

    public void Clear()
    {
        announcements.Clear();
        defendingSites.Clear();
    }

    public AnnouncementParameter? Dequeue()
    {
        if (announcements is not [var oldest, ..])
            return null;
        announcements.RemoveAt(0);
        return oldest;
    }

    protected override void OnCreated()
    {
        this.OnVessa<VessaReceivedUpdateSiteUnitsMessage>(message => OnSiteUnits(message.SiteId));
        this.OnVessa<VessaReceivedChangeInternalStatusMessage>(_ =>
            announcements.RemoveAll(one => one.AnnouncementType == AnnouncementType.Defending));
        this.OnVessa<VessaReceivedChangeOwnerMessage>(message =>
        {
            if (IsConquer && (IsOwn(message.WinGuildId) || IsOwn(message.LoseGuildId)))
                OnOwner(message.SiteId, message.WinGuildId, message.LastAttackPlayerName);
        });
        this.OnVessa<VessaReceivedFixedOwnerMessage>(message =>
        {
            // Whoever has lost a place for good is named as its visitors.
            if (IsConquer && War.GetSite(message.SiteId) is { } site && (IsOwn(site.DefenseGuildId) || IsOwn(site.AttackGuildId)))
                OnOwner(message.SiteId, message.FixedOwnerGuildId, message.LastAttackPlayerName);
        });
    }

    static GvgSite? OwnSite(int siteId) => IsConquer && War.GetSite(siteId) is { } site && IsOwn(site.DefenseGuildId) ? site : null;

    void OnSiteUnits(int siteId)
    {
        if (OwnSite(siteId) is not { } site)
            return;
        if (announcements.Find(one => one.SiteId == siteId && one.AnnouncementType == AnnouncementType.Defending) is { } waiting)
        {
            // The record is a reference type, so the waiting entry itself gets the fresh count.
            // defendingSites is left as it was, and the next check compares with the older count.
            waiting.EntryCount = site.DefenseEntriesCount;
            return;
        }
        var (now, before) = (ServerDateTime.Now, defendingSites.GetValueOrDefault(siteId));
        var hasRisen = site.AttackEntriesCount > before.AttackerCount;
        // The interval runs from the last recorded rise, announced or not. If the banner takes the
        // first entry at once, rises at 0, 15 and 30 seconds give one announcement, and a rise at
        // 55 gives the next. A fall lowers the stored count but keeps the time.
        defendingSites[siteId] = (hasRisen ? now : before.LastRiseAt, site.AttackEntriesCount);
        if (hasRisen && now - before.LastRiseAt >= DefendingSiteAnnouncementInterval)
            Add(new(AnnouncementType.Defending, siteId, OwnGuildId, "") { EntryCount = site.DefenseEntriesCount });
    }

    void OnOwner(int siteId, int guildId, string playerName)
    {
        // Forgetting the site lets its next attackers be announced without waiting out the
        // interval.
        defendingSites.Remove(siteId);
        announcements.RemoveAll(one => one.SiteId == siteId);
        Add(IsOwn(guildId)
            ? new(AnnouncementType.AttackSuccess, siteId, guildId, playerName) { EntryCount = War.GetSite(siteId)?.AttackEntriesCount ?? 0 }
            : new(AnnouncementType.DefenseFailed, siteId, guildId, playerName));
    }

    void Add(AnnouncementParameter announcement)
    {
        // The entry must be in the list before the message goes out, since a free banner dequeues
        // in response.
        announcements.Add(announcement);
        TownBroker.Current.Publish(new UpdateAnnouncementMessage());
    }

    public sealed record AnnouncementParameter(AnnouncementType AnnouncementType, int SiteId, long GuildId, string LastAttackPlayerName)
    {
        public int EntryCount { get; set; }
    }
}
