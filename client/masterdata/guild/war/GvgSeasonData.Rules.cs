/*
 * Derives the season's period from its start date and week count.
 */
namespace MasterData;

public sealed partial class GvgSeasonData
{
    public DateTimeOffset StartAt => ServerDateTime.MoveToServerTimeZone(StartDate);

    public DateTimeOffset EndAt => StartAt.LastSecondOfWeeks(TotalWeekNumber);

    /// <summary>
    /// Both ends count as inside the season.
    /// </summary>
    public bool IsWithinPeriod(DateTimeOffset dateTime) => StartAt <= dateTime && dateTime <= EndAt;
}
