/*
 * Pairs an event's status with its ranking term and answers questions about both. Status and term
 * are fixed at creation; only the update time moves. The static helpers build the value for the
 * common cases, and all of them end in OpenIf except a schedule whose last window is over.
 */
namespace MasterData;

/// <summary>Where an event stands in its schedule.</summary>
public sealed class GameEventTimeZone(GameEventStatus status, RaidRankingEventZoneType rankingEventZoneType = RaidRankingEventZoneType.None)
{
    public GameEventStatus Status => status;
    public RaidRankingEventZoneType RankingEventZoneType => rankingEventZoneType;
    /// <summary>
    /// Starts at the creation time and moves only through UpdateLastUpdatedAt.
    /// </summary>
    public DateTimeOffset LastUpdatedAt { get; private set; } = ServerDateTime.Now;

    public bool IsOpenTime => status == GameEventStatus.WithinPeriod;
    public bool IsEnded => status == GameEventStatus.Ended;
    public bool IsNoticePeriod => status == GameEventStatus.Notice;
    public bool IsBeforeQualifyingPeriod => rankingEventZoneType == RaidRankingEventZoneType.BeforeQualifyingTerm;
    public bool IsRankingQualifying => rankingEventZoneType == RaidRankingEventZoneType.QualifyingTerm;
    public bool IsAfterQualifyingTerm => rankingEventZoneType == RaidRankingEventZoneType.AfterQualifyingTerm;
    public bool IsRankingFinalTerm => rankingEventZoneType == RaidRankingEventZoneType.FinalTerm;
    public bool IsAfterFinalTerm => rankingEventZoneType == RaidRankingEventZoneType.AfterFinalTerm;

    public void UpdateLastUpdatedAt() => LastUpdatedAt = ServerDateTime.Now;

    /// <summary>
    /// Ignores the update time, so a refreshed zone equals the old one if nothing changed. Null
    /// gives false.
    /// </summary>
    public bool IsEqual(GameEventTimeZone? rightHand) =>
        rightHand?.Status == status && rightHand.RankingEventZoneType == rankingEventZoneType;

    /// <summary>
    /// A closed event is OutOfTerm here, never Ended or Notice.
    /// </summary>
    internal static GameEventTimeZone OpenIf(bool isOpen, RaidRankingEventZoneType zone = RaidRankingEventZoneType.None) =>
        new(isOpen ? GameEventStatus.WithinPeriod : GameEventStatus.OutOfTerm, zone);

    /// <summary>The zone of a kind without opening hours, which is played alone.</summary>
    internal static GameEventTimeZone PlayedAlone(RaidType type, bool isProhibitedPeriod, RaidMode raidMode) =>
        raidMode == RaidMode.multi ? RefuseMode(type, raidMode) : OpenIf(!isProhibitedPeriod);

    /// <summary>
    /// Answers an unsupported mode with a closed zone instead of an exception.
    /// </summary>
    internal static GameEventTimeZone RefuseMode(RaidType type, RaidMode raidMode)
    {
        Log.ErrorOnce($"{type}は{raidMode}モードの想定はありません。");
        return OpenIf(false);
    }

    /// <summary>Ended with the last window; without any window it is never open.</summary>
    internal static GameEventTimeZone OfWindows((DateTimeOffset StartAt, DateTimeOffset EndAt)[] windowsByStart)
    {
        // Read once, so both tests below use the same instant.
        var now = ServerDateTime.Now;
        // Only the last window decides the end, so the array must be sorted by start and its last
        // window must also end last. With windows 10 to 12 and 18 to 20, 13:00 is OutOfTerm, 19:00
        // is WithinPeriod and 20:00 is Ended.
        return windowsByStart is [.., var last] && last.EndAt <= now
            ? new GameEventTimeZone(GameEventStatus.Ended)
            : OpenIf(windowsByStart.Any(window => window.Holds(now)));
    }
}
