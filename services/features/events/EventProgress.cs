namespace Korvane.Services;

/// <summary>How far the player has come in one event, in either mode. A kind adds what it keeps in a part of this class.</summary>
public sealed partial class EventProgress
{
    /// <summary>The quests that were won, each with its best grade; 0 where a quest has none.</summary>
    public Dictionary<int, RaidBattleScore> Cleared { get; init; } = [];

    public long Points { get; set; }

    /// <summary>Adds to the points, and gives the prize of every threshold that they pass.</summary>
    internal ItemUpdatedItem[] Score(long points, Ledger ledger, IEnumerable<(int Threshold, IEnumerable<IReward> Prizes)> track)
    {
        var before = Points;
        Points += points;
        return ledger.GivePassed(track, before, Points);
    }
}

public sealed partial class Season
{
    /// <summary>By kind and id.</summary>
    public Dictionary<string, EventProgress> Events { get; init; } = [];

    public EventProgress ProgressOf(RaidType type, int id) => Events.GetValueOrDefault($"{type} {id}") ?? (Events[$"{type} {id}"] = new());
}

static class PrizeTracks
{
    /// <summary>Gives what lies beyond the one total and within the other.</summary>
    public static ItemUpdatedItem[] GivePassed(
        this Ledger ledger, IEnumerable<(int Threshold, IEnumerable<IReward> Prizes)> track, long before, long after)
    {
        ledger.Give(track.Passed(before, after));
        return ledger.TakeChanges();
    }

    public static IEnumerable<Goods> Passed(
        this IEnumerable<(int Threshold, IEnumerable<IReward> Prizes)> track, long before, long after) =>
        from step in track
        where before < step.Threshold && step.Threshold <= after
        from prize in step.Prizes
        select new Goods(prize.ItemType, prize.ItemId, prize.ItemQuantity);
}
