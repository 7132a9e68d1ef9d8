namespace MasterData;

public static class PvpExScheduleExtensions
{
    /// <summary>The schedule that started last; of two that start together, the one with the higher id.</summary>
    public static PvpExScheduleData? GetValidSchedule(this IEnumerable<PvpExScheduleData> schedules, DateTimeOffset? dateTime = null) =>
        schedules.Where(schedule => schedule.IsValid(dateTime ?? ServerDateTime.Now)).MaxBy(schedule => (schedule.StartAt, schedule.Id));
}
