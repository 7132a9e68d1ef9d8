/*
 * Maps game modes to deck numbers and answers lookups over an array of such pairs. Lookups take
 * the first matching row.
 */
namespace Korvane.Network.Apis;

/// <summary>Which deck a game mode uses.</summary>
public partial class DeckAssignmentDeck
{
    public GameMode GameMode => (GameMode)game_mode;

    public DeckAssignmentDeck Clone() => RecordCopy.Deep(this);

    /// <summary>
    /// Writes into the existing object, so holders of that reference see the new values.
    /// </summary>
    public void CopyTo(DeckAssignmentDeck other) => (other.deck_number, other.game_mode) = (deck_number, game_mode);

    public bool Equals(DeckAssignmentDeck? other) => deck_number == other?.deck_number && game_mode == other.game_mode;
}

public static class DeckAssignmentDeckExtensions
{
    public static DeckAssignmentDeck? GetByGameMode(this DeckAssignmentDeck[] assignments, GameMode gameMode)
    {
        var assignment = assignments.FirstOrDefault(row => row.GameMode == gameMode);
        // A missing mode is logged and returned as null, so callers must handle null.
        if (assignment is null)
            Log.ErrorOnce($"GameMode({gameMode})に該当するデッキAssignmentが存在しない");
        return assignment;
    }

    /// <summary>
    /// Falls back to the produce deck number when the mode has no row, after the lookup has logged
    /// it.
    /// </summary>
    public static int GetDeckNumber(this DeckAssignmentDeck[] assignments, GameMode gameMode) =>
        assignments.GetByGameMode(gameMode)?.deck_number ?? DeckConstants.ProduceDeckNumber;

    /// <summary>
    /// Several modes may share a deck; one PvP mode among them is enough.
    /// </summary>
    public static bool IsPvp(this DeckAssignmentDeck[] assignments, int deckNumber) =>
        assignments.Any(row => row.deck_number == deckNumber && row.GameMode.IsPvp());
}
