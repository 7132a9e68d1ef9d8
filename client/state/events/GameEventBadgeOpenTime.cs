namespace Korvane.Town.Live.GameEvent;

/// <summary>The player's last look at an event, and whether a badge asks for another.</summary>
public sealed class GameEventBadgeOpenTime
{
    [Stored] bool isShowBadge = true;
    [Stored] string lastUpdatedAt = "";

    public bool IsShowBadge { get => isShowBadge; set => isShowBadge = value; }
    public DateTimeOffset LastUpdateAt => ServerDateTime.ParseOrDefault(lastUpdatedAt);
    public bool HasLastUpdateAt => !LastUpdateAt.IsDefault();

    public void SetLastUpdateAt(DateTimeOffset date) => lastUpdatedAt = date.ToISOString();

    public void RecordNow() => SetLastUpdateAt(ServerDateTime.Now);

    public bool IsResetForResetDates(IEnumerable<DateTimeOffset> resetDates) =>
        resetDates.Any(date => LastUpdateAt < date && date <= ServerDateTime.Now);

    /// <summary>An event with opening hours asks once in each opening, any other once a day after the closed hours.</summary>
    public void Refresh(GameEventProhibitedPeriod prohibitedPeriod, int raidId, RaidMode mode, RaidType raidType)
    {
        if (raidType.IsLimitedOpenTime(mode))
            isShowBadge = raidType.GetCurrentOpenTime(raidId)?.IsWithin(LastUpdateAt) != true;
        else
            isShowBadge |= IsResetForResetDates([prohibitedPeriod.EndHourDate]);
    }

    /// <summary>Puts the badge out; tells whether it was lit.</summary>
    public bool MarkAsUnviewed()
    {
        if (!isShowBadge)
            return false;
        isShowBadge = false;
        RecordNow();
        return true;
    }

    /// <summary>Lights the badge; tells whether it was out.</summary>
    public bool Reset()
    {
        (var wasOut, isShowBadge) = (!isShowBadge, true);
        return wasOut;
    }
}
