/*
 * Keeps the areas of one elemental event and a deck record for each condition, keyed by the
 * condition's id. Records from the server pass through Update, which fills them up to the full
 * number of slots, and GetDeck creates an empty record where none exists. Areas are null until the
 * detail answer has come.
 */
namespace Korvane.Network.Models;

/// <summary>An elemental event's areas, and the player's deck for each condition.</summary>
public sealed class ElementalEventModel(int elementalEventId)
{
    const int SlotCount = DeckConstants.MaxMainDeckSize * 2;

    readonly Dictionary<int, GameEventElementalEventPlayerDeck> decks = [];

    public int ElementalEventId => elementalEventId;
    public ElementalEventData? ElementalEvent => field ??= RaidType.elemental_event.ToGameEvent(elementalEventId).AsElementalEvent();
    public IReadOnlyDictionary<int, GameEventElementalEventPlayerDeck> Decks => decks;
    public GameEventElementalEventArea[]? Areas { get; private set; }
    public bool RequiredDetailRequest => Areas is null;

    /// <summary>
    /// Looks through the decks of all conditions, not just one.
    /// </summary>
    public bool IsDeckUnit(int playerSubUnitId) => decks.Values.Any(deck => deck.IsSetUnitInDeck(playerSubUnitId));

    public GameEventElementalEventPlayerDeck GetDeck(int conditionalDeckSettingId)
    {
        // Goes through Update so that a new deck gets its empty slots; the record is kept, so the
        // next call returns the same one.
        if (!decks.ContainsKey(conditionalDeckSettingId))
            Update([new GameEventElementalEventPlayerDeck { conditional_deck_setting_id = conditionalDeckSettingId }]);
        return decks[conditionalDeckSettingId];
    }

    /// <summary>The server keeps only the filled slots; the empty ones are added here.</summary>
    public void Update(IEnumerable<GameEventElementalEventPlayerDeck> records)
    {
        foreach (var deck in records)
        {
            var slots = deck.player_deck_units;
            // With only positions 1 and 3 filled, this yields 0, 2 and 4 up to SlotCount - 1, and
            // the sort below puts them all in order.
            var empty = Enumerable.Range(0, SlotCount).Except(slots.Select(slot => slot.position))
                .Select(position => new GameEventElementalEventPlayerDeckUnit { position = position });
            deck.player_deck_units = [.. slots.Concat(empty).OrderBy(slot => slot.position)];
            decks[deck.conditional_deck_setting_id] = deck;
        }
    }

    public void Update(GameEventElementalEventArea[] areas) => Areas = areas;

    public void Update(int areaId, int topClearedQuestId, GameEventChallengeCount challengeCount)
    {
        // Ignored when the areas have not been fetched or the id is not among them.
        if (Areas?.FirstWith(area => area.area_id, areaId) is { } fought)
            (fought.top_cleared_quest_id, fought.challenge_count) = (topClearedQuestId, challengeCount);
    }

    /// <summary>
    /// Stores the record as it comes, so it must already contain its empty slots.
    /// </summary>
    public void UpdateDeck(int conditionalDeckSettingId, GameEventElementalEventPlayerDeck deck)
    {
        decks[conditionalDeckSettingId] = deck;
        Broker.Default.Publish(new UpdatedElementalEventDeckMessage());
    }
}
