namespace Pellox.Network.Models;

/// <summary>The party editor's buffer for one deck. The deck entity changes only when the server has taken the edit.</summary>
public sealed class EditableDeck : ILinkUnitDeck
{
    // What the editor committed last, and what is being edited.
    readonly DeckPlayerDeck savedDeck;
    readonly DeckPlayerDeck modifiedDeck;

    // For a new deck: the pre-filled state, which counts as untouched.
    readonly DeckPlayerDeck feignedDeck;

    // What would be sent now.
    readonly DeckPlayerDeck requestDeck;

    readonly List<DeckSlot> slots;

    public EditableDeck(Deck deck, bool isEmptyDeck)
    {
        IsEmptyDeck = isEmptyDeck;
        Deck = new(deck.Clone());
        (savedDeck, modifiedDeck, requestDeck) = (deck.Clone(), deck.Clone(), deck.Clone());
        slots = [.. modifiedDeck.player_deck_units.Select(slot => new DeckSlot(slot))];
        if (isEmptyDeck && FindLeader() is { } leader)
            SetSubUnit(0, leader.PlayerSubUnitId, isAlign: false);
        feignedDeck = modifiedDeck.Clone();
    }

    /// <summary>A preview of the edited state, while its own record stays what the server has.</summary>
    public Deck Deck { get; }

    /// <summary>The deck had no unit when editing began.</summary>
    public bool IsEmptyDeck { get; }

    public string DeckName => modifiedDeck.name;
    public long TotalDeckPower => Deck.TotalBattlePoint;
    public IReadOnlyList<DeckSlot> SubUnitSlots => slots;
    public IReadOnlyList<TeamUnit> TeamUnits => Deck.SubUnits;
    public IReadOnlyList<DeckLinkSkill> ActiveLinkSkills => Deck.ActiveLinkSkills;
    public bool IsShowTeamInfo => true;
    public IReadOnlyList<int> LinkPlayerSubUnitIds => modifiedDeck.deck_link_player_sub_unit_ids;
    public IReadOnlyList<int> SavedLinkPlayerSubUnitIds => savedDeck.deck_link_player_sub_unit_ids;

    public IReadOnlyList<DeckLinkSkill> SavedActiveLinkSkills =>
        EntityRepository.Get<DeckEntity>()?.GetDeck(Deck.DeckNumber)?.ActiveLinkSkills ?? [];

    public bool IsSaveRequired() => !modifiedDeck.Equals(savedDeck);

    public bool IsUpdateRequired() => !Deck.PlayerDeckEquals(requestDeck);

    public bool IsAligned() => modifiedDeck.IsAligned();

    /// <summary>A link unit has been moved into a slot.</summary>
    public bool IsRemoveLinkUnitFromSavedDeck() => SavedLinkPlayerSubUnitIds.Any(modifiedDeck.IsSetUnitInBattleDeck);

    public bool HasSettableLinkUnit() => modifiedDeck.HasSettableLinkUnit();

    /// <summary>A new deck that was left as pre-filled, and that no game mode is to use, is not worth sending.</summary>
    public bool CanSendRequest(DeckAssignmentDeck[] modifiedAssignments) =>
        !IsEmptyDeck || !modifiedDeck.Equals(feignedDeck) || modifiedAssignments.Any(row => row.deck_number == Deck.DeckNumber);

    public DeckPlayerDeckUnit? GetDeckUnit(int unitId) => modifiedDeck.player_deck_units.FirstWith(slot => slot.UnitId, unitId);

    public DeckPlayerDeck Clone() => Deck.Clone();

    public DeckPlayerDeck ModifiedDeckClone()
    {
        var clone = Clone();
        clone.Paste(modifiedDeck);
        return clone;
    }

    public Deck ToModifiedDeck() => new(modifiedDeck.Clone());

    public void CopyTo(DeckPlayerDeck deck) => savedDeck.CopyTo(deck);

    /// <summary>After somebody may have joined the troupe, or a new rank may have brought a place.</summary>
    public void Reread()
    {
        AddNewPlaces();
        Deck.EditDeck(modifiedDeck);
    }

    /// <summary>A name of blanks alone is refused; the empty name is not.</summary>
    public void SetDeckName(string deckName)
    {
        if (deckName == "" || !string.IsNullOrWhiteSpace(deckName))
            modifiedDeck.name = deckName;
        ApplyModification();
    }

    public void SetSubUnit(int deckPosition, int unitId, bool isAlign)
    {
        modifiedDeck.SetSubUnit(deckPosition, unitId);
        if (isAlign)
            modifiedDeck.AlignUnits();
        modifiedDeck.CopyTo(requestDeck);
        Deck.EditSubUnit(modifiedDeck);
    }

    public void SetLinkUnits(int[] playerSubUnitIds)
    {
        modifiedDeck.SetLinkUnits(playerSubUnitIds);
        modifiedDeck.CopyTo(requestDeck);
        Deck.SetupLinkSkills(modifiedDeck);
    }

    public void Paste(DeckPlayerDeck copiedDeck)
    {
        modifiedDeck.Paste(copiedDeck);
        ApplyModification();
    }

    /// <summary>Empties the slots; the link units stay.</summary>
    public void Clear()
    {
        foreach (var slot in modifiedDeck.player_deck_units)
            slot.UnitId = UnitConstants.EmptyUnitId;
        ApplyModification();
    }

    public void Cancel()
    {
        savedDeck.CopyTo(modifiedDeck);
        ApplyModification();
    }

    /// <summary>Packs the units and makes this the state that <see cref="Cancel"/> returns to. Nothing is sent.</summary>
    public void Save()
    {
        modifiedDeck.AlignUnits();
        modifiedDeck.CopyTo(savedDeck);
        ApplyModification();
    }

    public void RequestUpdate(Action<IDeckEditResponse>? onResponse)
    {
        // What is sent takes the place of what is known.
        AddNewPlaces();
        Deck.RequestUpdate(requestDeck, response =>
        {
            // The server may have changed the name.
            modifiedDeck.NotifyUpdate(response.UpdatedDeckName);
            requestDeck.NotifyUpdate(response.UpdatedDeckName);
            Deck.SetPlayerDeck(requestDeck);
            Save();
            onResponse?.Invoke(response);
        });
    }

    // Discarding a choice of link units must not undo what was done to the slots.
    void ILinkUnitDeck.Cancel() => SetLinkUnits([.. SavedLinkPlayerSubUnitIds.Where(id => !modifiedDeck.IsSetUnitInBattleDeck(id))]);

    static TeamUnit? FindLeader() =>
        EntityRepository.Get<DeckEntity>()?.GetDeck(DeckConstants.ProduceDeckNumber)?.SubUnits
            .FirstOrDefault(unit => unit is { TeamType: TeamType.Front, TeamPosition: 0 });

    void AddNewPlaces()
    {
        if (EntityRepository.Get<DeckEntity>()?.GetDeckOrNull(Deck.DeckNumber)?.PlayerDeck is not { } known)
            return;
        Array.ForEach([Deck.PlayerDeck, savedDeck, modifiedDeck, feignedDeck, requestDeck], record => record.AddPlacesOf(known));
        slots.AddRange(modifiedDeck.player_deck_units.Skip(slots.Count).Select(slot => new DeckSlot(slot)));
    }

    void ApplyModification()
    {
        modifiedDeck.CopyTo(requestDeck);
        Deck.EditDeck(modifiedDeck);
    }
}
