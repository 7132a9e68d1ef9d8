/*
 * Treats a regular raid as an event without dates that is in period at all times, so only the
 * daily windows and the prohibited flag close it.
 */
namespace MasterData;

public sealed partial class RaidRegularData : IGameEvent
{
    public RaidType RaidType => RaidType.regular_raid;

    public bool IsOutOfDate => false;

    public bool IsWithinPeriod => true;

    public bool IsWithinBattlePeriod => true;

    DateTimeOffset? IGameEvent.StartAt => null;
    DateTimeOffset? IGameEvent.EndAt => null;

    public GameEventTimeZone OfCurrentZone(bool isProhibitedPeriod, RaidMode raidMode)
    {
        // Single mode is logged as unexpected and then counts as closed below.
        if (raidMode == RaidMode.single)
            Log.ErrorOnce($"RaidType:{RaidType}:通常レイドはRaidMode.multiのみの想定です。");
        return GameEventTimeZone.OpenIf(
            raidMode != RaidMode.single && !isProhibitedPeriod && Tables.RaidRegularOpenTime.GetCurrentOpenTime() is not null);
    }
}
