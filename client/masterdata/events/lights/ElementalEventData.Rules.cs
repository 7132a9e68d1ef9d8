/*
 * Treats the elemental event as open-ended: only StartAt is checked, the interface gets a null
 * EndAt, and battles are open whenever the event is.
 */
namespace MasterData;

public sealed partial class ElementalEventData : IGameEvent
{
    public RaidType RaidType => RaidType.elemental_event;

    public bool IsWithinPeriod => ServerDateTime.IsValidStartAt(StartAt);

    public bool IsWithinBattlePeriod => IsWithinPeriod;

    DateTimeOffset? IGameEvent.StartAt => StartAt;
    DateTimeOffset? IGameEvent.EndAt => null;

    public GameEventTimeZone OfCurrentZone(bool isProhibitedPeriod, RaidMode raidMode) =>
        GameEventTimeZone.PlayedAlone(RaidType, isProhibitedPeriod, raidMode);
}
