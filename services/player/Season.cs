namespace Korvane.Services;

/// <summary>
/// What is forgotten when the events begin anew. They come back under the same ids, so a feature keeps their progress in a part of it.
/// </summary>
public sealed partial class Season
{
    /// <summary>That of the game data which is being delivered.</summary>
    internal static DateTimeOffset CurrentStart => Tables.LimitedMissionSchedule[0].StartAt;

    public DateTimeOffset StartedAt { get; init; }
}

public sealed partial class Player
{
    public Season Season { get; set; } = new();

    /// <summary>Only its errands: a week that began in it may end in the next.</summary>
    public Season? LastSeason { get; set; }
}
