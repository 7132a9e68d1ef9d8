namespace Korvane.Services;

/// <summary>
/// The computer's clock may be wrong, ahead or behind, for one start or for days, and only later shows which of two dates was the right
/// one. So whenever the time leaps, how things stood is put aside, and it comes back when the clock does.
/// </summary>
static class Timeline
{
    const int MostStandings = 4;

    /// <summary>By so much a time service sets a clock right. Everything then waits until it has caught up.</summary>
    public static readonly TimeSpan LongestCorrection = TimeSpan.FromMinutes(15);

    static readonly TimeSpan Tick = TimeSpan.FromMinutes(1);

    /// <summary>Between two calls of a game that is running.</summary>
    static readonly TimeSpan LongestPause = TimeSpan.FromMinutes(5);

    public static void Follow(Player player, DateTimeOffset now)
    {
        if (player.SeenAt == default)
            player.SeenAt = player.ArrivedAt = player.SignedInAt;
        var passed = now - player.SeenAt;
        if (-LongestCorrection < passed && passed < Tick)
            return;
        if (passed > TimeSpan.Zero && passed <= LongestPause)
            player.Played += passed;
        else
            Leap(player, now);
        player.SeenAt = now;
    }

    static void Leap(Player player, DateTimeOffset now)
    {
        var last = player.SeenAt;
        if (player.Busking.GatheredAt < last)
            player.Busking.Gather(last);
        var (left, known) = (Standing.Of(player, last), player.Standings);
        List<Standing> latest = [left];
        if (now < last)
            GoBack(player, left, now);
        else if (known.FindAll(one => last < one.At && one.At <= now) is [_, ..] passed)
        {
            // The clock has been there before. Of what was played up to then, and since it went back, the longest goes on.
            var (visit, met) = (passed.MaxBy(one => one.At)!, passed.MaxBy(one => (one.Played, one.At))!);
            known.Remove(met);
            if (met.Played >= left.Played)
            {
                Standing.Restore(met, player, now);
                (player.Played, latest) = (met.Played, [left, met]);
            }
            else
                latest = [met, left];
            TakeOver(latest[0], player, now);
            CountFrom(visit.At, player);
            player.Busking.GatheredSeconds = Math.Max(player.Busking.GatheredSeconds, visit.HatSeconds);
        }
        if (player.StartedAt > now)
            (player.SignedUpAt, player.StartedAt) = (player.SignedUpAt ?? player.StartedAt, now);
        else if (player.SignedUpAt is { } start && start <= now)
            (player.SignedUpAt, player.StartedAt) = (null, start);
        player.TurnToReturn(now);
        player.ArrivedAt = now;

        known.AddRange(latest);
        if (known.Count > MostStandings)
            known.Remove(known.SkipLast(2).MinBy(TimeToNext)!);

        TimeSpan TimeToNext(Standing one) =>
            known.Where(other => other.At > one.At).MinBy(other => other.At) is { } next ? next.At - one.At : TimeSpan.MaxValue;
    }

    static void GoBack(Player player, Standing left, DateTimeOffset now)
    {
        // The game was already running at that time, and simply goes on.
        if (player.ArrivedAt <= now && left.At.WeekStart == now.WeekStart)
        {
            Standing.Restore(null, player, now);
            CountFrom(now, player);
            // What was left must not come back, even if the game ends within the minute.
            player.Played += Tick;
            return;
        }
        // What is known of a time long before is no better than the present.
        var known = player.Standings;
        var earlier = known.Where(one => one.At <= now && (one == known[^1] || now - one.At <= left.At - now)).MaxBy(one => one.At);
        Standing.Restore(earlier, player, now);
        player.Played = earlier?.Played ?? default;
        (player.SignedInAt, player.Busking.GatheredAt) = (earlier?.At ?? now, now);
        if (earlier is not null)
            player.Busking.GatheredSeconds =
                (int)Math.Min(player.Busking.GatheredSeconds, earlier.HatSeconds + (now - earlier.At).TotalSeconds);
    }

    /// <summary>What was played otherwise is over. Of what has ended since, it pays whatever the present has not.</summary>
    static void TakeOver(Standing other, Player player, DateTimeOffset now)
    {
        SettleUp();
        var (present, round, festival) = (Standing.Of(player, now), player.Round, player.Festival);
        Standing.Restore(other, player, now);
        SettleUp();
        var (otherRound, otherFestival) = (player.Round, player.Festival);
        Standing.Restore(present, player, now);

        // This week's contests go on for whoever has taken part in them only there.
        player.Round = round.Map is null && otherRound.GroupId != 0 ? otherRound : round;
        player.Festival = !festival.HasPlayedThisWeek && otherFestival.HasPlayedThisWeek ? otherFestival : festival;

        void SettleUp()
        {
            new TwilightCup(player, now).CatchUp();
            new LampRound(player, now).CatchUp();
            new Festival(player, now, []).CatchUp();
            CatchPrizes.DeliverWhatIsDue(player, now);
        }
    }

    /// <summary>No hour pays twice: those before that moment have paid, and those after it have not.</summary>
    static void CountFrom(DateTimeOffset moment, Player player) => player.SignedInAt = player.Busking.GatheredAt = moment;
}

public sealed partial class Player
{
    /// <summary>What the clock said then, if that lies ahead. Meanwhile the player counts as having started when it went back.</summary>
    public DateTimeOffset? SignedUpAt { get; set; }

    /// <summary>The last call, to the minute.</summary>
    public DateTimeOffset SeenAt { get; set; }

    /// <summary>The first call since the time leapt.</summary>
    public DateTimeOffset ArrivedAt { get; set; }

    /// <summary>In all that led to how things stand. While the clock was wrong, something else did.</summary>
    public TimeSpan Played { get; set; }

    /// <summary>The latest, those which no other is near, and last the two that were just left, or found again.</summary>
    public List<Standing> Standings { get; init; } = [];
}
