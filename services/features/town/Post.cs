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
    public DateTimeOffset? ExpiresAt { get; set; }
    public DateTimeOffset? ReceivedAt { get; set; }

    public bool IsWaiting(DateTimeOffset now) => ReceivedAt is null && !(ExpiresAt < now);
}

/// <summary>Sends parcels: those that a handler asks for, and those that the town sends by itself as time goes by.</summary>
public static class Post
{
    const int DaysToCollect = 14;
    const int DaysAfterAReturn = 3;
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

    public static void SendPerformer(Player player, DateTimeOffset now, Words message, int unitId, Performer? transfer = null) =>
        player.Parcels.Add(new()
        {
            Id = player.NextId(), Kind = PresentTabType.Important, Message = message, UnitId = unitId, Transfer = transfer, SentAt = now,
        });

    /// <summary>Of a parcel that comes again and again, only the latest is delivered after an absence.</summary>
    internal static void DeliverWhatIsDue(Player player, DateTimeOffset now)
    {
        if (now.DaysSince(player.SignedInAt) > 1)
            KeepForTheReturn(player, now.EndOfDays(DaysAfterAReturn + 1));
        player.Parcels.RemoveAll(parcel => (parcel.ReceivedAt ?? parcel.ExpiresAt)?.AddDays(DaysRemembered) < now);

        foreach (var line in Timetable)
        {
            var ((round, at), last) = (LatestRound(player, line, now), player.ParcelRounds.GetValueOrDefault(line["Key"]));
            if (round <= last)
                continue;
            player.ParcelRounds[line["Key"]] = round;
            Deliver(player, at, line);
        }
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

    /// <summary>Nobody loses by an absence what was still waiting when they left.</summary>
    static void KeepForTheReturn(Player player, DateTimeOffset end)
    {
        foreach (var parcel in player.Parcels.Where(parcel => parcel.ExpiresAt < end && parcel.IsWaiting(player.SignedInAt)))
            parcel.ExpiresAt = end;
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
        Send(player, at, line.Words("Message"), line.Goods(), Enum.Parse<PresentTabType>(line["Kind"]));
        if (line.Whole("UnitId") is > 0 and var unitId)
            SendPerformer(player, at, line.Words("Message"), unitId);
    }
}

public sealed partial class Player
{
    public List<Parcel> Parcels { get; init; } = [];

    /// <summary>How often each line of the post's timetable has come round.</summary>
    public Dictionary<string, int> ParcelRounds { get; init; } = [];
}
