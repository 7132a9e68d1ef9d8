/*
 * Carries the campaign schedule that TownSevenDaysChallengeLayer shows and requests.
 */
namespace Korvane;

public sealed class TownSevenDaysChallengeProperties : Properties
{
    public int ScheduleId { get; set; }
}
