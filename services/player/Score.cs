namespace Korvane.Services;

/// <summary>
/// The player's own points, by the moment that brought them. A clock that goes back takes none away: those that came too early count when
/// their moment comes, and if it brings others, the better result does.
/// </summary>
public sealed class Score
{
    const int MostKept = 200;

    /// <summary>In the order in which they came, whatever the clock said.</summary>
    public OrderedDictionary<DateTimeOffset, int> Points { get; init; } = [];

    /// <summary>Both bounds are inclusive.</summary>
    public int Between(DateTimeOffset start, DateTimeOffset end) =>
        Points.Where(one => start <= one.Key && one.Key <= end).Sum(one => one.Value);

    public void Note(DateTimeOffset moment, int points)
    {
        Points[moment] = Math.Max(Points.GetValueOrDefault(moment), points);
        if (Points.Count > MostKept)
            Points.RemoveAt(0);
    }
}
