namespace Korvane.Services;

/// <summary>
/// Pays for absences. The computer's clock may be wrong for some visits, and later come to the same dates again. So all of them together
/// pay no more than if they had been made in the order of their dates.
/// </summary>
sealed class Visits(Player player)
{
    const int MostKept = 100;

    /// <summary>Whoever comes to a time so often in a row does not do so by mistake.</summary>
    const int EnoughToBelieve = 5;

    const int LongestAbsence = 24 * 60 * 60;
    const int LongestPause = 5 * 60;

    readonly List<Visit> known = player.Visits;

    /// <summary>Goes on with the last visit, or begins the next one.</summary>
    /// <returns>For so many seconds, shows are yet to be paid.</returns>
    public int Return(DateTimeOffset left, DateTimeOffset now)
    {
        // All that was played before visits were noted counts as one.
        if (known is [])
            known.Add(new() { At = player.StartedAt < left && left <= now ? player.StartedAt : left });
        var last = known[^1];
        last.StayUntil(left);
        var pause = last.SecondsTo(now);
        if (now < last.At || pause > LongestPause)
            return Begin(new() { At = now, Until = now }, last.Until);
        last.StayUntil(now);
        return (int)pause;
    }

    int Begin(Visit visit, DateTimeOffset left)
    {
        var due = 0L;
        var earlier = known.Where(one => one.At <= visit.At).OrderBy(one => one.At).ToList();
        if (earlier is [.., var latest])
        {
            // So much is only set below. But if the player keeps coming to these dates, it was the first one that was wrong.
            if (latest.PaidSeconds > LongestAbsence && known.TakeLast(EnoughToBelieve).All(one => one.At <= visit.At))
                latest.PaidSeconds = 0;
            // On the way lie the dates of visits with a wrong clock, and those that a wrong clock went back to.
            var before = earlier.Where(one => one.At <= left).MaxBy(one => one.Until)!;
            foreach (var next in earlier.Where(one => one.At > left).Append(visit))
            {
                due += Pay(before, next, LongestAbsence - due);
                before = before.Until > next.Until ? before : next;
            }
        }
        // Nothing was missed before the first date of all. Only a newcomer's clock may well have been ahead until now.
        else if (known.Min(one => one.At) is var first && first.AddDays(1) < known.Max(one => one.Until))
            visit.PaidSeconds = visit.SecondsTo(first);
        known.Add(visit);
        known.RemoveRange(0, Math.Max(0, known.Count - MostKept));
        return (int)due;
    }

    static long Pay(Visit before, Visit next, long most)
    {
        var away = before.SecondsTo(next.At);
        // If more has been paid already, the rest counts for what follows.
        next.PaidSeconds = Math.Max(next.PaidSeconds, before.PaidSeconds - away);
        var open = Math.Clamp(Math.Min(away, LongestAbsence) - before.PaidSeconds, 0, most);
        before.PaidSeconds += open;
        return open;
    }
}

/// <summary>One show after the other was played.</summary>
public sealed class Visit
{
    public DateTimeOffset At { get; init; }
    public DateTimeOffset Until { get; set; }

    /// <summary>Of the time that follows, so much is paid.</summary>
    public long PaidSeconds { get; set; }

    internal long SecondsTo(DateTimeOffset moment) => Math.Max(0, (long)(moment - Until).TotalSeconds);

    internal void StayUntil(DateTimeOffset end) => Until = end > Until ? end : Until;
}

public sealed partial class Player
{
    /// <summary>The latest ones, in the order in which they were made, whatever the clock said.</summary>
    public List<Visit> Visits { get; init; } = [];
}
