namespace Korvane.Services;

/// <summary>
/// Pays for absences. The computer's clock may be wrong for some visits, and later come to the same dates again. So all of them together
/// pay no more than if they had been made in the order of their dates.
/// </summary>
sealed class Visits(List<Visit> known)
{
    const int MostKept = 30;
    const int LongestAbsence = 24 * 60 * 60;
    const int Everything = int.MaxValue;
    static readonly TimeSpan LongestPause = TimeSpan.FromMinutes(5);

    /// <summary>Begins the next visit, or goes on with the one to which this moment belongs.</summary>
    /// <returns>For so many seconds since the player left, shows are yet to be paid.</returns>
    public int Return(DateTimeOffset left, DateTimeOffset now)
    {
        if (known is [])
            known.Add(new() { At = left });
        known[^1].StayUntil(left);

        var due = 0;
        var before = known.Where(visit => visit.At <= now).MaxBy(visit => visit.Until);
        if (before is not null && now <= before.Until + LongestPause)
        {
            due = Math.Max(0, SecondsBetween(before, now));
            before.StayUntil(now);
            known.Remove(before);
            known.Add(before);
        }
        else
            known.Add(Begin(now, before));

        // On the way lie the dates of visits with a wrong clock, and those that a wrong clock went back to.
        before = null;
        foreach (var visit in known.OrderBy(visit => visit.At).TakeWhile(visit => visit.At <= now))
        {
            if (before is not null && left < visit.At)
            {
                var open = Math.Clamp(SecondsBetween(before, visit.At) - visit.PaidSeconds, 0, LongestAbsence - due);
                visit.PaidSeconds += open;
                due += open;
            }
            if (before is null || before.Until < visit.Until)
                before = visit;
        }
        known.RemoveRange(0, Math.Max(0, known.Count - MostKept));
        return due;
    }

    Visit Begin(DateTimeOffset now, Visit? before)
    {
        var visit = new Visit { At = now, Until = now };
        if (known.Where(other => other.At > now).MinBy(other => other.At) is not { } next)
            return visit;
        // Nothing was missed before the first date of all, unless it was wrong. In that case it is the only one, or the player soon plays
        // more before it than since.
        if (before is null)
        {
            next.PaidSeconds = known.Count > 1 ? Everything : 0;
            return visit;
        }
        if (next.PaidSeconds > LongestAbsence && known.Sum(other => other.At < next.At ? other.Minutes : -other.Minutes) > 0)
            next.PaidSeconds = 0;
        // What an absence until the next one has paid counts for its earlier part first.
        visit.PaidSeconds = Math.Min(next.PaidSeconds, SecondsBetween(before, now));
        next.PaidSeconds -= visit.PaidSeconds;
        return visit;
    }

    static int SecondsBetween(Visit before, DateTimeOffset moment) =>
        (int)Math.Min((moment - before.Until).TotalSeconds, LongestAbsence);
}

/// <summary>One show after the other was played.</summary>
public sealed class Visit
{
    public DateTimeOffset At { get; init; }
    public DateTimeOffset Until { get; set; }

    /// <summary>For the time since the visit before it by date.</summary>
    public int PaidSeconds { get; set; }

    internal double Minutes => (Until - At).TotalMinutes;

    internal void StayUntil(DateTimeOffset end) => Until = end > Until ? end : Until;
}

public sealed partial class Player
{
    /// <summary>The latest ones, in the order in which they were made, whatever the clock said.</summary>
    public List<Visit> Visits { get; init; } = [];
}
