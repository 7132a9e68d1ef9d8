/*
 * Presents a tower as a game event whose battle period equals its listing period.
 */
namespace MasterData;

public sealed partial class TowerData : IGameEvent, IGameEventExternalLink, IGameEventChallengeCountAddable
{
    public RaidType RaidType => RaidType.tower;

    public bool IsWithinPeriod => ServerDateTime.IsValidWith(StartAt, EndAt);

    public bool IsWithinBattlePeriod => IsWithinPeriod;

    DateTimeOffset? IGameEvent.StartAt => StartAt;
    DateTimeOffset? IGameEvent.EndAt => EndAt;

    /// <summary>
    /// Passes the prohibited flag and mode on unchanged; StartAt and EndAt are not checked here.
    /// </summary>
    public GameEventTimeZone OfCurrentZone(bool isProhibitedPeriod, RaidMode raidMode) =>
        GameEventTimeZone.PlayedAlone(RaidType, isProhibitedPeriod, raidMode);
}
