/*
 * Derives a season's period in server time from its start date and week count.
 */
namespace MasterData;

public sealed partial class MultiPvpSeasonData
{
    public DateTimeOffset MoveToServerTimeStartDate => ServerDateTime.MoveToServerTimeZone(StartDate);

    /// <summary>
    /// Built on the converted start, so both bounds share the server time zone.
    /// </summary>
    public DateTimeOffset MoveToServerTimeEndDate => MoveToServerTimeStartDate.LastSecondOfWeeks(TotalWeekNumber);

    public bool IsWithinPeriod => IsDateTimeWithinPeriod(ServerDateTime.Now);

    /// <summary>
    /// Both bounds are inclusive.
    /// </summary>
    public bool IsDateTimeWithinPeriod(DateTimeOffset target) => MoveToServerTimeStartDate <= target && target <= MoveToServerTimeEndDate;
}
