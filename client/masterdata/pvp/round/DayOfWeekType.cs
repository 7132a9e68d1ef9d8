/*
 * Numbers the week from Monday as 1, unlike DayOfWeek, where Sunday is 0.
 */
namespace MasterData;

public enum DayOfWeekType
{
    monday = 1,
    tuesday = 2,
    wednesday = 3,
    thursday = 4,
    friday = 5,
    saturday = 6,
    sunday = 7,
}
