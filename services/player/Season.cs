namespace Korvane.Services;

/// <summary>
/// What is forgotten when the events begin anew. They come back under the same ids, so a feature keeps their progress in a part of it.
/// </summary>
public sealed partial class Season
{
    /// <summary>That of the game data which is being delivered.</summary>
    internal static DateTimeOffset CurrentStart => Tables.LimitedMissionSchedule[0].StartAt;

    public DateTimeOffset StartedAt { get; init; }

    /// <summary>Those of its fights, which are what is large in a season.</summary>
    internal void ForgetRecordings()
    {
        foreach (var progress in Events.Values)
            progress.History.Clear();
    }
}

public sealed partial class Player
{
    public Season Season { get; set; } = new();

    /// <inheritdoc cref="Calendar"/>
    public List<Season> OtherSeasons { get; init; } = [];
}
