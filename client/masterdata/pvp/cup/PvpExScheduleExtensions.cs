namespace MasterData;

public static class PvpExScheduleExtensions
{
    /// <summary>The schedule that started last; of two that start together, the one with the higher id.</summary>
    public static PvpExScheduleData? GetValidSchedule(this IEnumerable<PvpExScheduleData> schedules, DateTimeOffset? dateTime = null) =>
        schedules.Where(schedule => schedule.IsValid(dateTime ?? ServerDateTime.Now)).MaxBy(schedule => (schedule.StartAt, schedule.Id));

    /// <summary>The rows of a table that apply at that time: those that began with the latest schedule so far.</summary>
    public static IEnumerable<T> InForce<T>(this IEnumerable<T> rows, Func<T, int> startScheduleId, DateTimeOffset at) =>
        rows.LatestUpTo(startScheduleId, MasterDataManager.Current.PvpExSchedule.GetValidSchedule(at)?.Id ?? 0);

    /// <summary>The rows with the highest start that is not above the given one.</summary>
    public static IEnumerable<T> LatestUpTo<T>(this IEnumerable<T> rows, Func<T, int> start, int id) =>
        rows.GroupBy(start).Where(group => group.Key <= id).MaxBy(group => group.Key) ?? Enumerable.Empty<T>();
}
