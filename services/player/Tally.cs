namespace Korvane.Services;

/// <summary>What errands ask for.</summary>
public enum Goal
{
    // Deeds: the handler that does one tells Player.Count.
    RollCalls,
    Shows,
    Finales,
    Marathons,
    Polishes,
    Drills,
    Rehearsals,
    Duels,
    BigCatches,
    Greetings,
    EventWins,
    DataTransfers,
    SeaGlassSpent,
    DailyPoints,

    // Standings: read from the player.
    Scene,
    Rank,
    Presence,
    Performers,
    Billing,
    OwnDrills,
    Points,
}

/// <summary>How often each deed was done in some stretch of time. What was collected for it is kept with it, and ends with it.</summary>
public sealed partial class Tally
{
    public Dictionary<Goal, int> Counts { get; init; } = [];

    public int this[Goal deed]
    {
        get => Counts.GetValueOrDefault(deed);
        set => Counts[deed] = value;
    }
}

public sealed partial class Player
{
    public Tally Ever { get; init; } = new();

    public bool SeesEvents => HasUnlocked(PlayerRankBonusType.unlock_raid);

    /// <summary>Moves on every errand that asks for the deed.</summary>
    public void Count(Goal deed, int times = 1)
    {
        Ever[deed] += times;
        Today.Deeds[deed] += times;
        SinceReturn[deed] += times;
        if (SeesEvents)
            Season.Deeds[deed] += times;
    }
}

public sealed partial class Today
{
    public Tally Deeds { get; init; } = new();
}

public sealed partial class Season
{
    /// <summary>Counted once the events have opened to the player.</summary>
    public Tally Deeds { get; init; } = new();
}
