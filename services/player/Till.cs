namespace Korvane.Services;

/// <summary>One month of a player's paid Sea Glass, by day of the month, and the bonuses that they have collected for it.</summary>
public sealed class Till
{
    public DateOnly Month { get; init; }
    public SortedDictionary<int, int> SpentByDay { get; init; } = [];
    public SortedDictionary<int, int> BoughtByDay { get; init; } = [];
    public HashSet<int> ReceivedSpendingIds { get; init; } = [];
    public HashSet<int> ReceivedBuyingIds { get; init; } = [];
    public HashSet<int> ReceivedCardIds { get; init; } = [];
}

public sealed partial class Player
{
    public Till Till { get; set; } = new();

    public Till TillOf(DateTimeOffset now) =>
        Till = Till.Month >= now.MonthStart.GameDate ? Till : new() { Month = now.MonthStart.GameDate };
}
