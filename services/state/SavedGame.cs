namespace Korvane.Services;

/// <summary>
/// All that the game server keeps about the player. Public fields and settable properties are saved, with lists, sets, dictionaries
/// and the client's records in them; a member that an older file lacks keeps its initial value.
/// </summary>
public sealed partial class SavedGame
{
    public int LastId { get; set; }

    /// <summary>An id that nothing in this game has had.</summary>
    public int NextId() => ++LastId;
}
