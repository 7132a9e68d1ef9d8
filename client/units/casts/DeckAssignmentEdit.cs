namespace Korvane.Town.Member.PartySelect;

/// <summary>Which cast plays where, with the player's unsent choices laid over what the server knows.</summary>
public sealed class DeckAssignmentEdit
{
    readonly Dictionary<GameMode, int> choices = [];

    public DeckAssignmentDeck[] Rows => Array.ConvertAll(Entity.DeckAssignments, row =>
        new DeckAssignmentDeck { game_mode = row.game_mode, deck_number = choices.GetValueOrDefault(row.GameMode, row.deck_number) });

    public bool IsUpdateRequired => Entity.IsAssignmentsUpdateRequired(Rows);

    static DeckAssignmentEntity Entity => EntityRepository.Get<DeckAssignmentEntity>();

    /// <summary>A mode without a row has the stage's.</summary>
    public int DeckNumberOf(GameMode gameMode) =>
        Rows.FirstWith(row => row.GameMode, gameMode)?.deck_number ?? DeckConstants.ProduceDeckNumber;

    public bool Uses(int deckNumber) => Rows.Any(row => row.deck_number == deckNumber);

    public void Assign(GameMode gameMode, int deckNumber) => choices[gameMode] = deckNumber;

    public void RequestUpdate(Action onResponse) => Entity.RequestAssignmentsUpdate(Rows, onResponse);
}
