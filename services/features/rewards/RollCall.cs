namespace Korvane.Services;

/// <summary>How far the player has come in each login bonus. Cards go by the bonus's id.</summary>
public sealed class RollCall
{
    public Dictionary<int, StampCard> BeginnerCards { get; init; } = [];
    public Dictionary<int, StampCard> ComebackCards { get; set; } = [];

    /// <summary>By the month's first day.</summary>
    public Dictionary<DateOnly, MonthSheet> Months { get; init; } = [];

    public MonthSheet MonthOf(DateTimeOffset now)
    {
        var first = now.MonthStart.GameDate;
        return Months[first] = Months.GetValueOrDefault(first) ?? new();
    }

    /// <summary>As if the player had answered on most days before this one.</summary>
    internal void Backdate(DateTimeOffset now)
    {
        var yesterday = now.GameDate.AddDays(-1);
        foreach (var days in Tables.BeginnerLoginBonusReward.GroupBy(row => row.BeginnerLoginBonusId))
            BeginnerCards[days.Key] = new(days.Max(row => row.Day), yesterday);
        MonthOf(now).Days.UnionWith(Enumerable.Range(1, now.GameDate.Day - 1).Where(day => day % 6 != 4));
    }
}

public readonly record struct StampCard(int Stamps, DateOnly StampedOn);

public sealed class MonthSheet
{
    public SortedSet<int> Days { get; init; } = [];
    public int LateSlips { get; set; }
}

public sealed partial class Player
{
    public RollCall RollCall { get; init; } = new();
}

public sealed partial class Today
{
    /// <summary>The cards that have had their stamp, by kind and id.</summary>
    public HashSet<string> StampedCards { get; init; } = [];
}

public sealed partial class Season
{
    public Dictionary<int, StampCard> CampaignCards { get; init; } = [];
}
