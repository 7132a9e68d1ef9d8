using Korvane.Town.Live.GameEvent;

namespace Korvane.Network.Entities;

public sealed partial class GameEventEntity
{
    // Stands in for the list of events until that has been fetched.
    readonly bool hasBadgeAtSignIn;
    DateTimeOffset? lastReportedOpening;
    DateTimeOffset? unacknowledgedReset;

    public bool HasRegularGameEventCount =>
        RaidInfos?.Any(raid => raid.RaidType == RaidType.regular_raid && raid.challenge_count.remaining_count > 0) ?? hasBadgeAtSignIn;

    public bool HasRemainingCount => IsEnabled && AnyRaid(raid =>
        !raid.ProhibitedPeriod.IsWithinPeriod && raid.challenge_count is { is_unlimited: false, remaining_count: > 0 });

    public bool IsBadgeActiveForPresentChanceFromOverview => Overview is { IsExpirePresentChance: false };
    public bool IsBadgeForceBadge => RaidInfos?.Any(raid => raid.is_force_badge) ?? hasBadgeAtSignIn;

    /// <summary>Asking counts as having been told: the first two tests remember what they have reported.</summary>
    public bool IsBadge() =>
        IsOpenRaidRegularEvent() || IsBadgeForChallengeCount() || IsBadgeActiveForPresentChanceFromOverview || IsBadgeForceBadge;

    /// <summary>True once for each opening of the regular raid, and after that while it has challenges left.</summary>
    public bool IsOpenRaidRegularEvent()
    {
        if (!IsEnabled)
            return false;
        var now = ServerDateTime.Now;
        foreach (var opening in MasterDataManager.Current.RaidRegularOpenTime.Where(row => row.StartAt < now && now < row.EndAt))
        {
            var isNew = lastReportedOpening != opening.StartAt;
            lastReportedOpening = opening.StartAt;
            if (isNew || HasRegularGameEventCount)
                return true;
        }
        return false;
    }

    public bool IsBadgeForChallengeCount()
    {
        if (IsResetHourForChallengeCount() && !HasRemainingCount)
            UnsetLiveBadgeActiveForReset();
        return HasRemainingCount;
    }

    /// <summary>One of today's reset hours of a ranking term has passed and has not been acknowledged.</summary>
    public bool IsResetHourForChallengeCount()
    {
        var now = ServerDateTime.Now;
        if (!IsEnabled || !MasterDataManager.Current.RaidRankingEventTerm.Any(term => term.IsWithin(now))
            || AnyRaid(raid => raid.ProhibitedPeriod.IsWithinPeriod))
            return false;
        var acknowledged = ComponentLocator.Get<GameEventBadgeManager>().Badge.LiveBadge.LastUpdateAt;
        var reset = GameEventConstants.ResetDates().FirstOrDefault(date => acknowledged < date && date <= now);
        if (!reset.IsDefault())
            unacknowledgedReset = reset;
        return unacknowledgedReset is not null;
    }

    public void UnsetLiveBadgeActiveForReset()
    {
        if (unacknowledgedReset is { } reset)
            ComponentLocator.Get<GameEventBadgeManager>().SetLiveBadgeResetDate(reset);
        unacknowledgedReset = null;
    }
}
