namespace Korvane.Services;

/// <summary>One month of a player's paid Sea Glass and Amber, by day, and the bonuses that they have collected for it.</summary>
public sealed class Till
{
    public DateOnly Month { get; init; }
    public SortedDictionary<int, int> SpentByDay { get; init; } = [];
    public SortedDictionary<int, int> BoughtByDay { get; init; } = [];

    /// <summary>The part of those sums that was Amber.</summary>
    public SortedDictionary<int, int> AmberSpentByDay { get; init; } = [];

    public SortedDictionary<int, int> AmberBoughtByDay { get; init; } = [];
    public HashSet<int> ReceivedSpendingIds { get; init; } = [];
    public HashSet<int> ReceivedBuyingIds { get; init; } = [];
    public HashSet<int> ReceivedCardIds { get; init; } = [];

    /// <param name="change">Below 0 for what was spent.</param>
    public void Book(int day, int change, bool isAmber)
    {
        Add(change < 0 ? SpentByDay : BoughtByDay);
        if (isAmber)
            Add(change < 0 ? AmberSpentByDay : AmberBoughtByDay);

        void Add(SortedDictionary<int, int> byDay) => byDay[day] = byDay.GetValueOrDefault(day) + Math.Abs(change);
    }
}

public sealed partial class Player
{
    public Till Till { get; set; } = new();

    public Till TillOf(DateTimeOffset now)
    {
        var month = now.MonthStart.GameDate;
        return Till = Till.Month == month ? Till : new() { Month = month };
    }
}
