namespace Korvane.Services;

/// <summary>
/// The days, weeks, months and seasons that the player has left. If the clock was wrong for a while, the right one goes on as it was, and
/// none that has paid begins anew.
/// </summary>
static class Calendar
{
    /// <param name="most">So many of those that were left last are kept, whether they lie behind or ahead.</param>
    /// <returns>The one that begins at that time, whichever was the last.</returns>
    public static T TurnTo<T, TTime>(this List<T> left, int most, TTime start, T last, Func<T, TTime> startOf, Func<T> begin)
        where T : class
        where TTime : struct, IComparable<TTime>
    {
        if (startOf(last).CompareTo(start) == 0)
            return last;
        left.Add(last);
        var present = left.Find(one => startOf(one).CompareTo(start) == 0) ?? begin();
        left.Remove(present);
        left.RemoveRange(0, Math.Max(0, left.Count - most));
        return present;
    }
}
