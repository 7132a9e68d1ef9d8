namespace Korvane.Services;

static class Seeds
{
    /// <summary>A state for the client's generator, which refuses words that are 0.</summary>
    public static uint[] Seed(this Random dice) => [.. Enumerable.Range(0, 4).Select(_ => (uint)dice.NextInt64(1, uint.MaxValue))];
}

public sealed partial class Player
{
    /// <summary>The services' own copies: a report is drawn again from these, never from what it says itself.</summary>
    public List<UnitTrainingSeed> DrillSeeds { get; init; } = [];

    /// <inheritdoc cref="DrillSeeds"/>
    public UnitLessonSeed[] RehearsalSeeds { get; set; } = [];
}
