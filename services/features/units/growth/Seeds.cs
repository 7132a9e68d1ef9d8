namespace Korvane.Services;

static class Seeds
{
    /// <summary>A state for the client's generator, which refuses words that are 0.</summary>
    public static uint[] Seed(this Random dice) => [.. Enumerable.Range(0, 4).Select(_ => (uint)dice.NextInt64(1, uint.MaxValue))];
}

public sealed partial class Player
{
    /// <summary>
    /// The services' own copies: a report is drawn again from these, never from what it says itself. Each stays, whoever drills, until
    /// something drawn from it has been reported; otherwise one could look for a better one without paying.
    /// </summary>
    public List<UnitTrainingSeed> DrillSeeds { get; init; } = [];

    /// <summary>The rank by which drills are paid. One that comes while a result waits makes only later drills dearer.</summary>
    public int? DrillRank { get; set; }

    /// <summary>The rank at the latest report of drills. No run that it doesn't tell of was begun at a lower one.</summary>
    public int? ReportedDrillRank { get; set; }

    /// <inheritdoc cref="DrillSeeds"/>
    public UnitLessonSeed[] RehearsalSeeds { get; set; } = [];
}
