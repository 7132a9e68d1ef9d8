namespace Korvane.Services;

/// <summary>How far the player has come in each login bonus. Cards go by the bonus's id.</summary>
public sealed class RollCall
{
    public Dictionary<int, StampCard> BeginnerCards { get; init; } = [];
    public Dictionary<int, StampCard> ComebackCards { get; set; } = [];

    public MonthSheet Month { get; set; } = new();

    public MonthSheet MonthOf(DateTimeOffset now)
    {
        var first = now.MonthStart.GameDate;
        return Month = Month.FirstDay == first ? Month : new() { FirstDay = first };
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
    public DateOnly FirstDay { get; init; }
    public SortedSet<int> Days { get; init; } = [];
    public int LateSlips { get; set; }
}

public sealed partial class Player
{
    internal const int DaysAwayForAWelcome = 14;

    public RollCall RollCall { get; init; } = new();

    /// <summary>The last return after a long absence.</summary>
    public DateTimeOffset? ReturnedAt { get; set; }

    public Tally SinceReturn { get; set; } = new();
}

public sealed partial class Season
{
    public Dictionary<int, StampCard> CampaignCards { get; init; } = [];
}
