using System.Collections.Concurrent;

namespace Korvane.Content;

/// <summary>Game data for a server that runs on after the content was built, into another week, season or month.</summary>
/// <param name="builtFor">The game day of the build, or null if that is long past.</param>
public sealed class Almanac(DateOnly? builtFor)
{
    static readonly ConcurrentDictionary<DateOnly, byte[]> Packs = new();

    readonly DateOnly? builtStart = builtFor is { } day ? RelativeDate.PeriodStart(day) : null;

    /// <summary>The same array for all days of one period, and null for those on which the built pack holds.</summary>
    public byte[]? PackFor(DateOnly day) => RelativeDate.PeriodStart(day) is var start && start != builtStart
        ? Packs.GetOrAdd(start, TableSource.BuildPack)
        : null;
}
