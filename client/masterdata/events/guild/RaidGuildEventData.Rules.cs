/*
 * Gives a guild event its period and its current time zone, which depends on the daily windows
 * rather than on StartAt and EndAt alone.
 */
namespace MasterData;

public sealed partial class RaidGuildEventData : IGameEvent, IGameEventExternalLink
{
    public RaidType RaidType => RaidType.guild_event;

    public bool IsWithinPeriod => ServerDateTime.IsValidWith(StartAt, EndAt);

    public bool IsWithinBattlePeriod => IsWithinPeriod;

    /// <summary>The daily windows, earliest first.</summary>
    public (DateTimeOffset StartAt, DateTimeOffset EndAt)[] OpenTimes => field ??= Tables.WindowsOf(this);

    DateTimeOffset? IGameEvent.StartAt => StartAt;
    DateTimeOffset? IGameEvent.EndAt => EndAt;

    /// <summary>
    /// Single mode is refused before the windows are looked up; other modes are judged by
    /// OpenTimes.
    /// </summary>
    public GameEventTimeZone OfCurrentZone(bool isProhibitedPeriod, RaidMode raidMode) =>
        raidMode == RaidMode.single ? GameEventTimeZone.RefuseMode(RaidType, raidMode) : GameEventTimeZone.OfWindows(OpenTimes);
}
