/*
 * Wraps one event record with what the client works out about it: typed views of the raw fields,
 * the current zone, the badge and the flags that screens read. Initialize looks up the event's
 * game data and, if it exists, calls Refresh. Refresh must take the zone first, because the badge
 * reads IsOpenTime, which comes from CurrentTimeZone. Present chance data arrives separately
 * through UpdatePresentChance, which announces the change with a message and leaves IsShowBadge as
 * it was.
 */
using Korvane.Town.Live.GameEvent;

namespace Korvane.Network.Apis;

/// <summary>One running event, with the zone of its calendar and its badge as of the last refresh.</summary>
public partial class GameEventRaidInfo
{
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    public bool IsSolo => RaidMode == RaidMode.single;
    public bool IsMulti => RaidMode == RaidMode.multi;
    public bool IsRaidBoss => RaidType == RaidType.raid_boss;
    public bool IsGuildEvent => RaidType == RaidType.guild_event;
    public bool IsAreaEvent => RaidType == RaidType.area_event;
    public bool IsElementalEvent => RaidType == RaidType.elemental_event;
    /// <summary>
    /// With no GuildEntity in the repository the player counts as not joined.
    /// </summary>
    public bool IsGuildJoined => EntityRepository.Get<GuildEntity>()?.IsGuildJoined == true;
    public bool IsGuildEventAndNotJoined => IsGuildEvent && !IsGuildJoined;
    public bool IsPresentChanceActive => RaidType == RaidType.ranking_event && present_chance.is_active_bonus;

    public IGameEvent? GameEvent { get; private set; }

    /// <summary>The screens skip an event that the game data does not know.</summary>
    public bool IsValid => GameEvent is not null || DataFault.Report<bool>($"Master not defined GameEvent id:{raid_id} type:{raid_type}");

    public GameEventProhibitedPeriod ProhibitedPeriod { get; private set; } = new();
    public GameEventTimeZone? CurrentTimeZone { get; private set; }
    /// <summary>
    /// An event without a current zone reads as OutOfTerm, and IsOpenTime is then false as well.
    /// </summary>
    public GameEventStatus GameEventStatus => CurrentTimeZone?.Status ?? GameEventStatus.OutOfTerm;
    public bool IsOpenTime => CurrentTimeZone?.IsOpenTime == true;
    /// <summary>
    /// The remaining count limits only regular_raid; other types stay startable at zero tries while
    /// the zone is open.
    /// </summary>
    public bool IsStartable => IsOpenTime && (RaidType != RaidType.regular_raid || HasRemainsChallengeCount);

    /// <summary>It has changed since a screen last showed it.</summary>
    public bool IsDirty { get; private set; }

    /// <summary>Another zone has begun or the challenges were reset, so the index must be fetched again.</summary>
    public bool IsNeedsRefresh { get; private set; }

    public bool IsShowBadge { get; private set; }
    public bool IsNeedsRefreshBanner { get; private set; }
    public bool IsPresentChanceAppear { get; private set; }

    /// <summary>The item that earns points in a ranking event's current term.</summary>
    public ItemType EventItemType { get; private set; }

    public int EventItemId { get; private set; }

    /// <summary>
    /// Ignores the mode, so single and multi entries with the same id and type both match.
    /// </summary>
    public bool IsMatch(int raidId, RaidType raidType) => raid_id == raidId && RaidType == raidType;

    public bool IsMatch(int raidId, RaidType raidType, RaidMode raidMode) => IsMatch(raidId, raidType) && RaidMode == raidMode;

    public string GetBackgroundImageRawAssetsPath() => RaidType.GetBackgroundImageRawAssetsPath(raid_id);

    public IGameEventExternalLink? GetExternalLink() => GameEvent?.GetExternalLink();

    public void SetDirty() => IsDirty = true;

    public void UnsetDirty() => IsDirty = false;

    public void UnsetForceBadge() => is_force_badge = false;

    public void Initialize(GameEventProhibitedPeriod prohibitedPeriod)
    {
        (GameEvent, ProhibitedPeriod) = (RaidType.ToGameEvent(raid_id), prohibitedPeriod);
        // IsValid also reports the missing game data. Refresh is then skipped, so the zone stays
        // null and the event counts as closed.
        if (IsValid)
            Refresh();
    }

    /// <summary>Catches up with the clock.</summary>
    public void Refresh()
    {
        UpdateCurrentTimeZone();
        UpdateBadge();
        UpdateForRankingEventInfo();
    }

    public void UpdateCurrentTimeZone()
    {
        var previous = CurrentTimeZone;
        CurrentTimeZone = GameEvent?.OfCurrentZone(ProhibitedPeriod.IsWithinPeriod, RaidMode);
        // The first call has nothing to compare with and leaves the flag alone. Later calls assign
        // it afresh, so a true value lasts only until the next update.
        if (previous is not null)
            IsNeedsRefresh = !previous.IsEqual(CurrentTimeZone) || reset_hours.Any(hour => HasStruckSince(previous.LastUpdatedAt, hour));
    }

    public void PreUpdateBadgeForChallengeCountResetHours()
    {
        if (HasChallengeCountResetHours)
            ComponentLocator.Get<GameEventBadgeManager>().Reset(raid_id, RaidMode, RaidType, reset_hours);
    }

    public void UpdateBadge()
    {
        // The reset goes to the badge manager before the badge is worked out below.
        PreUpdateBadgeForChallengeCountResetHours();
        // An encore event's badge follows is_force_badge alone. After UnsetForceBadge, IsShowBadge
        // changes only when this runs again.
        if (RaidType == RaidType.encore_event)
            IsShowBadge = is_force_badge;
        else
            UpdateBadgeForChallengeCountOrPresentChance();
    }

    public void UpdateBadgeForChallengeCountOrPresentChance() =>
        IsShowBadge = IsOpenTime && (HasRemainsChallengeCount || IsBadgeActiveForPresentChance());

    public bool IsBadgeActiveForPresentChance() => present_chance.IsActiveBonusOrAppearanceChance;

    public void UpdatePresentChance(GameEventPresentChance presentChance)
    {
        if (GameEvent?.PresentChanceApplicable != true)
            return;
        // Compared before the new record replaces the old one: false then true gives true, while
        // true then true gives false.
        IsPresentChanceAppear = !present_chance.is_appearance_present_chance && presentChance.is_appearance_present_chance;
        present_chance = presentChance;
        Broker.Default.Publish(new UpdateGameEventPresentChanceMessage(this));
    }

    public void UpdateForRankingEventInfo()
    {
        if (GameEvent is not RaidRankingEventData ranking)
            return;
        // None keeps the item already set. Zones other than the two final ones take the qualifying
        // term's item.
        var term = ranking.OfCurrentRankingEventZone() switch
        {
            RaidRankingEventZoneType.None => null,
            RaidRankingEventZoneType.FinalTerm or RaidRankingEventZoneType.AfterFinalTerm => ranking.FinalTerm,
            _ => ranking.QualifyingTerm,
        };
        if (term is not null)
            (EventItemType, EventItemId) = (term.ItemType, term.EventItemId);
    }

    /// <summary>
    /// Finds the first strike of the hour strictly after since. From 10:00, hour 12 falls on the
    /// same day, but hour 5 falls on the next; a strike at exactly 10:00 also moves to the next
    /// day.
    /// </summary>
    static bool HasStruckSince(DateTimeOffset since, int hour)
    {
        var thatDay = ServerDateTime.MoveToServerTimeZone(since.Date.AddHours(hour));
        return (thatDay > since ? thatDay : thatDay.AddDays(1)) <= ServerDateTime.Now;
    }
}
