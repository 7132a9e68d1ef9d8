/*
 * Carries the schedule id that picks the banner and list.
 */
namespace Korvane;

public sealed class TownMissionPickupProperties : Properties
{
    public int ScheduleId { get; set; }
}
