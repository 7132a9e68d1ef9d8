namespace Korvane.Network.Models;

/// <summary>One numbered deck, for which every owned unit is a candidate.</summary>
public sealed class Deck : BaseDeck
{
    /// <summary>Packs the units of the given record to the front, then keeps a copy of it.</summary>
    public Deck(DeckPlayerDeck deck)
    {
        deck.AlignUnits();
        PlayerDeck = deck.Clone();
        EditDeck(PlayerDeck);
    }

    public DeckPlayerDeck PlayerDeck { get; private set; }
    public IReadOnlyList<DeckLinkSkill> ActiveLinkSkills { get; private set; } = [];
    public override string DeckName => PlayerDeck.name;
    public override int DeckNumber => PlayerDeck.deck_number;
    public override BasePlayerDeck BasePlayerDeck => PlayerDeck;

    public override DeckPlayerDeck Clone() => PlayerDeck.Clone();

    public override bool IsLinkUnit(int playerSubUnitId) => PlayerDeck.IsLinkUnit(playerSubUnitId);

    public bool PlayerDeckEquals(DeckPlayerDeck other) => PlayerDeck.Equals(other);

    public bool HasAvatarId(int avatarId) => SubUnits.Any(unit => unit.AvatarId == avatarId);

    /// <summary>A placed unit could wear something better.</summary>
    public bool HasTeamUnitBadge() => Teams.Any(team => team.IsBadge);

    /// <summary>The deck is in use and has room for a link unit.</summary>
    public bool IsBadge() =>
        EntityRepository.Get<DeckAssignmentEntity>().DeckAssignments.Any(row => row.deck_number == DeckNumber)
        && PlayerDeck.HasSettableLinkUnit();

    public bool IsPvpDeck() => IsPvpDeck(GameMode.pvp_attack) || IsPvpDeck(GameMode.pvp_defense);

    public bool IsPvpDeck(GameMode pvpMode) => EntityRepository.Get<DeckAssignmentEntity>().IsDeckAssignment(pvpMode, DeckNumber);

    /// <summary>For each kind of unit in the deck, the highest avatar that one of them wears.</summary>
    public IEnumerable<SubUnitAvatarData> SelectMaxRarityAvatarsForUnit() => SubUnits
        .Select(unit => unit.SubUnitAvatar)
        .OfType<SubUnitAvatarData>()
        .GroupBy(avatar => avatar.WearableSubUnitId)
        .Select(avatars => avatars.MaxBy(avatar => avatar.Index)!);

    public void SetPlayerDeck(DeckPlayerDeck deck)
    {
        PlayerDeck = deck.Clone();
        EditDeck(PlayerDeck);
    }

    /// <summary>Shows another record without making it the deck's own.</summary>
    public void EditDeck(DeckPlayerDeck deck)
    {
        Muster(deck, EntityRepository.Get<PlayerUnitEntity>()?.SubUnits ?? [], deck.deck_number);
        SetupLinkSkills(deck);
        UpdateEquipments();
    }

    /// <summary>As <see cref="EditDeck"/> after a change of slots alone: units and equipment are not read again.</summary>
    public void EditSubUnit(DeckPlayerDeck deck)
    {
        Rearrange(deck, deck.deck_number);
        SetupLinkSkills(deck);
    }

    public void SetupLinkSkills(DeckPlayerDeck deck) =>
        ActiveLinkSkills = DeckLinkSkill.ActiveFor(deck.LinkUnits.Select(unit => unit.SubUnitAvatar));

    public void UpdateEquipments()
    {
        var equipments = EntityRepository.Get<PlayerEquipmentEntity>()?.Equipments ?? [];
        var byWearer = equipments.ToLookup(piece => piece.player_sub_unit_id);
        foreach (var unit in Teams.SelectMany(team => team.TeamUnits))
        {
            unit.SetEquipments(byWearer[unit.PlayerSubUnitId]);
            unit.UpdateEquipmentBadges(byWearer[UnitConstants.EmptyUnitId]);
        }
    }

    public void NotifyUpdate(UnitPlayerSubUnit updatedUnit)
    {
        foreach (var team in Teams)
            team.NotifyUpdate(updatedUnit);
    }

    /// <summary>Sends only the slots that changed.</summary>
    public override void RequestUpdate(BasePlayerDeck requestDeck, Action<IDeckEditResponse>? onResponse)
    {
        if (requestDeck is not DeckPlayerDeck edited || PlayerDeckEquals(edited))
        {
            onResponse?.Invoke(new DeckEditResponse());
            return;
        }

        // The editor goes on changing its record, so what is sent and stored must be copies.
        var (saved, changes) = (edited.Clone(), edited.Clone());
        changes.player_deck_units =
            [.. changes.player_deck_units.Where((slot, index) => !slot.IsSame(PlayerDeck.player_deck_units.ElementAtOrDefault(index)))];
        new DeckEditRequest { update_deck = changes }
            .ToTask(isBlockTap: true)
            .OnResponse(response =>
            {
                saved.NotifyUpdate(response.UpdatedDeckName);
                EntityRepository.Get<DeckEntity>()?.Update(saved);
                response.IsUpdated = true;
                onResponse?.Invoke(response);
            })
            .AddToTaskQueue();
    }
}
