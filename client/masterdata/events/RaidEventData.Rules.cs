/*
 * Derives an event raid's current state from its dates and the server clock.
 */
namespace MasterData;

public sealed partial class RaidEventData : IGameEvent, IGameEventExternalLink, IGameEventChallengeCountAddable
{
    public RaidType RaidType => RaidType.event_raid;

    public bool IsOutOfDate => this.IsBeforeStartOrAtEnd();

    public bool IsWithinPeriod => !IsOutOfDate;

    public bool IsWithinBattlePeriod => ServerDateTime.IsValidWith(OpenStartAt, OpenEndAt);

    /// <summary>The daily windows of the multi mode, earliest first.</summary>
    public (DateTimeOffset StartAt, DateTimeOffset EndAt)[] OpenTimes => field ??= Tables.WindowsOf(this);

    DateTimeOffset? IGameEvent.StartAt => StartAt;
    DateTimeOffset? IGameEvent.EndAt => EndAt;
    /// <summary>
    /// Link checks go through the interface, so they find no gacha menu here, whatever the
    /// GachaMenuId column holds.
    /// </summary>
    int IGameEventExternalLink.GachaMenuId => 0;

    /// <summary>
    /// The battle period is tested first and excludes its end: at OpenEndAt exactly the result is
    /// Ended. Within it, single mode depends only on the prohibited flag and multi mode only on the
    /// daily windows.
    /// </summary>
    public GameEventTimeZone OfCurrentZone(bool isProhibitedPeriod, RaidMode raidMode)
    {
        var now = ServerDateTime.Now;
        if (now < OpenStartAt)
            return new GameEventTimeZone(GameEventStatus.Notice);
        if (OpenEndAt <= now)
            return new GameEventTimeZone(GameEventStatus.Ended);
        return raidMode == RaidMode.single ? GameEventTimeZone.OpenIf(!isProhibitedPeriod) : GameEventTimeZone.OfWindows(OpenTimes);
    }
}
