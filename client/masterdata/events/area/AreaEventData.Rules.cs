/*
 * Gives an area event its period and areas. It has no separate battle period: both checks use
 * StartAt and EndAt, and the zone is worked out by the rule for events played alone.
 */
namespace MasterData;

public sealed partial class AreaEventData : IGameEvent, IGameEventExternalLink, IGameEventChallengeCountAddable
{
    public RaidType RaidType => RaidType.area_event;

    public bool IsWithinPeriod => ServerDateTime.IsValidWith(StartAt, EndAt);

    public bool IsWithinBattlePeriod => IsWithinPeriod;

    public AreaEventAreaData[] Areas => field ??= Tables.AreaEventArea.AllWith(row => row.AreaEventId, Id);

    DateTimeOffset? IGameEvent.StartAt => StartAt;
    DateTimeOffset? IGameEvent.EndAt => EndAt;

    public GameEventTimeZone OfCurrentZone(bool isProhibitedPeriod, RaidMode raidMode) =>
        GameEventTimeZone.PlayedAlone(RaidType, isProhibitedPeriod, raidMode);
}
