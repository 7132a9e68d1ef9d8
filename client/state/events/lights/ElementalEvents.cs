/*
 * Keeps one model per elemental event id, which Get creates and stores on first request. The decks
 * given to Initialize and the later detail responses both write into those same models, so callers
 * see merged state.
 */
namespace Korvane.Network.Models;

public sealed class ElementalEvents
{
    readonly OrderedDictionary<int, ElementalEventModel> models = [];

    public ElementalEventModel Get(int elementalEventId) =>
        models.GetValueOrDefault(elementalEventId) ?? (models[elementalEventId] = new(elementalEventId));

    public IEnumerable<ElementalEventModel> EnumerateEvents() => models.Values;

    public bool IsDeckUnit(int playerSubUnitId) => models.Values.Any(model => model.IsDeckUnit(playerSubUnitId));

    public void Initialize(GameEventElementalEventPlayerDeck[] allDecks)
    {
        // Decks without an area are dropped first, because the grouping reads
        // Area!.ElementalEventId.
        foreach (var decks in allDecks.Where(deck => deck.Area is not null).GroupBy(deck => deck.Area!.ElementalEventId))
            Get(decks.Key).Update(decks);
    }

    public void Update(int elementalEventId, GameEventElementalEventDetailResponse response) =>
        Get(elementalEventId).Update(response.areas);
}
