namespace Korvane.Services;

public sealed class Parcel
{
    public int Id { get; init; }
    public PresentTabType Kind { get; init; }
    public required Words Message { get; init; }
    public Goods Goods { get; init; }

    /// <summary>The performer who comes instead of goods; else 0.</summary>
    public int UnitId { get; init; }

    /// <summary>That performer as they have grown elsewhere; none for a newcomer.</summary>
    public Performer? Transfer { get; init; }

    public DateTimeOffset SentAt { get; init; }
    public DateTimeOffset? ExpiresAt { get; init; }
    public DateTimeOffset? ReceivedAt { get; set; }

    public bool IsWaiting(DateTimeOffset now) => ReceivedAt is null && !(ExpiresAt < now);
}

/// <summary>Sends parcels: those that a handler asks for, and those that the town sends by itself as time goes by.</summary>
public static class Post
{
    const int DaysToCollect = 14;
    const int DaysRemembered = 30;
    const int BacklogDays = 16;

    static readonly List<Sheet.Line> Timetable = Sheets.Read("Parcels");

    /// <summary>One parcel for each of the goods.</summary>
    public static void Send(Player player, DateTimeOffset now, Words message, IEnumerable<Goods> goods,
        PresentTabType kind = PresentTabType.HasDeadline)
    {
        var expiresAt = kind == PresentTabType.HasDeadline ? now.EndOfDays(DaysToCollect) : (DateTimeOffset?)null;
        foreach (var one in goods)
            player.Parcels.Add(new()
            {
                Id = player.NextId(), Kind = kind, Message = message, Goods = one, SentAt = now, ExpiresAt = expiresAt,
            });
    }

    /// <summary>
    /// What a certain day, week or season pays comes once, even if the clock was ahead and that time comes again.
    /// </summary>
    /// <param name="prize">What it is for, whatever place or message comes with it.</param>
    public static void SendOnce(Player player, string prize, DateTimeOffset now, Words message, IEnumerable<Goods> goods,
        PresentTabType kind = PresentTabType.HasDeadline)
    {
        if (goods.ToArray() is [_, ..] all && player.PrizesSent.TryAdd(prize, now))
            Send(player, now, message, all, kind);
    }

    public static void SendPerformer(Player player, DateTimeOffset now, Words message, int unitId, Performer? transfer = null) =>
        player.Parcels.Add(new()
        {
            Id = player.NextId(), Kind = PresentTabType.Important, Message = message, UnitId = unitId, Transfer = transfer, SentAt = now,
        });

    /// <summary>Of a parcel that comes again and again, only the latest is delivered after an absence.</summary>
    internal static void DeliverWhatIsDue(Player player, DateTimeOffset now)
    {
        // The clock may be ahead today, so nothing is forgotten that was still known on the last day.
        var lately = player.OtherDays is [.., var last] && last.Date < now.GameDate ? last.Date : now.GameDate;
        bool IsLongAgo(DateTimeOffset? at) => at?.AddDays(DaysRemembered).GameDate < lately;
        player.Parcels.RemoveAll(parcel => IsLongAgo(parcel.ReceivedAt ?? parcel.ExpiresAt));
        foreach (var (prize, _) in player.PrizesSent.Where(sent => IsLongAgo(sent.Value)).ToList())
            player.PrizesSent.Remove(prize);

        foreach (var line in Timetable)
        {
            var (round, at) = LatestRound(player, line, now);
            if (round <= player.ParcelRounds.GetValueOrDefault(line["Key"]))
                continue;
            player.ParcelRounds[line["Key"]] = round;
            Deliver(player, at, line);
        }
    }

    /// <summary>After the clock was ahead, what comes again and again goes on from now.</summary>
    internal static void TurnBack(Player player, DateTimeOffset now)
    {
        foreach (var line in Timetable.Where(line => line.Number("EveryHours") > 0))
            player.ParcelRounds[line["Key"]] = LatestRound(player, line, now).Round;
    }

    /// <summary>Several pages of parcels that nobody has collected: the oldest have expired, and some are about to.</summary>
    internal static void SendBacklog(Player player, DateTimeOffset now)
    {
        var regulars = Timetable.FindAll(line => line["Kind"] == nameof(PresentTabType.HasDeadline));
        for (var day = BacklogDays; day > 0; day--)
        {
            foreach (var turn in (int[])[day, day + 2])
                Deliver(player, now.AddDays(-day).AddMinutes(-17 * turn), regulars[turn % regulars.Count]);
        }
    }

    /// <returns>0 before the first.</returns>
    static (int Round, DateTimeOffset At) LatestRound(Player player, Sheet.Line line, DateTimeOffset now)
    {
        var (first, every) = (player.StartedAt.AddHours(line.Number("AfterHours")), TimeSpan.FromHours(line.Number("EveryHours")));
        var round = now < first ? 0 : 1 + (every == TimeSpan.Zero ? 0 : (int)((now - first) / every));
        return (round, first + every * (round - 1));
    }

    static void Deliver(Player player, DateTimeOffset at, Sheet.Line line)
    {
        SendOnce(player, $"{line["Key"]} {at:s}", at, line.Words("Message"), line.Goods(), Enum.Parse<PresentTabType>(line["Kind"]));
        if (line.Whole("UnitId") is > 0 and var unitId)
            SendPerformer(player, at, line.Words("Message"), unitId);
    }
}

public sealed partial class Player
{
    public List<Parcel> Parcels { get; init; } = [];

    /// <summary>How often each line of the post's timetable has come round.</summary>
    public Dictionary<string, int> ParcelRounds { get; init; } = [];

    /// <summary>What was sent once and for all of late, and when.</summary>
    public Dictionary<string, DateTimeOffset> PrizesSent { get; init; } = [];
}
