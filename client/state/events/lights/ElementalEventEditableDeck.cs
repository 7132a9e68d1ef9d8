namespace Korvane.Network.Models;

/// <summary>The party editor's buffer for an elemental deck. The event's model changes only when the server has taken the edit.</summary>
public sealed class ElementalEventEditableDeck
{
    // What the editor committed last, and what is being edited and would be sent now.
    readonly GameEventElementalEventPlayerDeck savedDeck;
    readonly GameEventElementalEventPlayerDeck modifiedDeck;

    public ElementalEventEditableDeck(int elementalEventId, GameEventElementalEventPlayerDeck deck, bool isEmptyDeck)
    {
        IsEmptyDeck = isEmptyDeck;
        Deck = new(elementalEventId, deck.Clone());
        (savedDeck, modifiedDeck) = (Deck.Clone(), Deck.Clone());
        SubUnitSlots = [.. modifiedDeck.player_deck_units.Select(slot => new DeckSlot(slot))];
    }

    /// <summary>A preview of the edited state, while its own record stays what the server has.</summary>
    public ElementalEventDeck Deck { get; }

    public bool IsEmptyDeck { get; }
    public IReadOnlyList<DeckSlot> SubUnitSlots { get; }
    public string DeckName => Deck.ConditionalDeckSetting?.DeckName ?? "";
    public long TotalDeckPower => Deck.TotalBattlePoint;

    public bool IsSaveRequired() => !modifiedDeck.Equals(savedDeck);

    public bool IsUpdateRequired() => !Deck.PlayerDeckEquals(modifiedDeck);

    public bool IsAligned() => modifiedDeck.IsAligned();

    public GameEventElementalEventPlayerDeckUnit? GetDeckUnit(int unitId) =>
        modifiedDeck.player_deck_units.FirstWith(slot => slot.UnitId, unitId);

    public void SetSubUnit(int deckPosition, int unitId, bool isAlign)
    {
        modifiedDeck.SetSubUnit(deckPosition, unitId);
        if (isAlign)
            modifiedDeck.AlignUnits();
        Deck.EditSubUnit(modifiedDeck);
    }

    /// <summary>Units for which no slot is left are dropped.</summary>
    public void SetUnitsAtEmpty(IEnumerable<int> unitIds)
    {
        foreach (var unitId in unitIds)
        {
            if (modifiedDeck.player_deck_units.FirstOrDefault(slot => slot.IsEmpty) is { } free)
                modifiedDeck.SetSubUnit(free.position, unitId);
        }
        Deck.EditSubUnit(modifiedDeck);
    }

    public void Clear()
    {
        Array.ForEach(modifiedDeck.player_deck_units, slot => slot.UnitId = UnitConstants.EmptyUnitId);
        Deck.EditDeck(modifiedDeck);
    }

    public void Cancel()
    {
        savedDeck.CopyTo(modifiedDeck);
        Deck.EditDeck(modifiedDeck);
    }

    /// <summary>Packs the units and makes this the state that <see cref="Cancel"/> returns to. Nothing is sent.</summary>
    public void Save()
    {
        modifiedDeck.AlignUnits();
        modifiedDeck.CopyTo(savedDeck);
        Deck.EditDeck(modifiedDeck);
    }

    public void RequestUpdate(Action<IDeckEditResponse>? onResponse) => Deck.RequestUpdate(modifiedDeck, response =>
    {
        Deck.SetPlayerDeck(modifiedDeck);
        Save();
        onResponse?.Invoke(response);
    });
}
