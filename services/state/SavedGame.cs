namespace Korvane.Services;

/// <summary>
/// All that the game server keeps about the player. Public fields and settable properties are saved, with lists, sets, dictionaries
/// and the client's records in them; a member that an older file lacks keeps its initial value.
/// </summary>
public sealed partial class SavedGame
{
    public int LastId { get; set; }

    /// <summary>What the clocks showed when any of this last changed.</summary>
    public ClockTimes? LastTimes { get; set; }

    public List<Player> Players { get; init; } = [];

    public Player? PlayerOf(string accountId, int worldId) =>
        Players.Find(player => player.AccountId == accountId && player.WorldId == worldId);

    /// <summary>An id that nothing in this game has had.</summary>
    public int NextId() => ++LastId;
}
