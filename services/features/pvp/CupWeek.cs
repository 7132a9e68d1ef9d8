/*
 * Works out points, runs and the order of a week from its start, the clock and the saved Points,
 * so townsfolk advance without anything being written. Order sorts by PointsOf, which sums seven
 * evenings through ShareOfEvening and Form.
 */
namespace Korvane.Services;

/// <summary>One week of the Twilight Cup. The townsfolk's points follow from the clock; only what the player caused is saved.</summary>
public sealed class CupWeek
{
    const int PointsARankAnEvening = 6;

    public DateTimeOffset StartsAt { get; init; }

    /// <summary>By number. The player has an entry from their first show on.</summary>
    public Dictionary<int, int> Points { get; init; } = [];

    public int Run { get; set; }

    public bool HasPlayed => Points.ContainsKey(Contest.Own);
    public DateTimeOffset EndsAt => StartsAt.AddDays(7);

    public void Add(int number, int points) => Points[number] = Points.GetValueOrDefault(number) + points;

    /// <summary>
    /// Each evening is rounded down on its own. Rank 50, halfway through an evening with a Form of
    /// 1, brings 50 * 6 * .5 = 150.
    /// </summary>
    public int PointsOf(int number, DateTimeOffset now) => Points.GetValueOrDefault(number) + (number == Contest.Own ? 0
        : Enumerable.Range(0, 7).Sum(day =>
            (int)(ShareOfEvening(day, now) * Townsfolk.People[number - 1].Rank * PointsARankAnEvening * Form(number, day))));

    /// <summary>
    /// For townsfolk, a remainder that shifts with their points: rank 50 gives 0 to 8.
    /// </summary>
    public int RunOf(int number, DateTimeOffset now) =>
        number == Contest.Own ? Run : PointsOf(number, now) % (1 + Townsfolk.People[number - 1].Rank / 6);

    /// <summary>
    /// The sort is stable: equal points leave the higher rank first and the player last.
    /// </summary>
    public List<int> Order(DateTimeOffset now) => [.. Townsfolk.People
        .OrderByDescending(person => person.Rank)
        .Select(person => person.Number)
        .Concat(HasPlayed ? [Contest.Own] : [])
        .OrderByDescending(number => PointsOf(number, now))];

    double ShareOfEvening(int day, DateTimeOffset now)
    {
        // 0 before the evening opens, 1 once it has closed.
        var (opens, closes) = TwilightCup.TermOf(StartsAt.AddDays(day));
        return Math.Clamp((now - opens) / (closes - opens), 0, 1);
    }

    /// <summary>
    /// From .7 to 1.3, the same whenever it is asked for.
    /// </summary>
    double Form(int number, int day) => .7 + (number * 37 + (StartsAt.GameDate.DayNumber + day) * (number + 11)) % 61 / 100.0;
}

public sealed class CupRecord : ContestRecord
{
    public CupWeek Week { get; set; } = new();
    public CupWeek LastWeek { get; set; } = new();
    public int Tries { get; set; }
    public DateTimeOffset NextRefillAt { get; set; }
}

public sealed partial class Player
{
    public CupRecord Cup { get; init; } = new();
}

public sealed partial class Today
{
    public int CupTriesBought { get; set; }
}
