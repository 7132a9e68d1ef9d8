namespace Korvane.Network.Models;

/// <summary>One numbered deck. It sorts every owned unit into the front team, the support team, or those who wait.</summary>
public sealed class Deck : BaseDeck
{
    readonly Team front = new(TeamType.Front);
    readonly Team support = new(TeamType.Support);
    readonly Team waiting = new(TeamType.Waiting);
    readonly List<TeamUnit> subUnits = [];
    readonly List<TeamUnit?> subUnitSlots = [];

    /// <summary>Packs the units of the given record to the front, then keeps a copy of it.</summary>
    public Deck(DeckPlayerDeck deck)
    {
        Teams = [front, support, waiting];
        deck.AlignUnits();
        PlayerDeck = deck.Clone();
        EditDeck(PlayerDeck);
    }

    public DeckPlayerDeck PlayerDeck { get; private set; }
    public IReadOnlyList<Team> Teams { get; }
    public IReadOnlyList<DeckLinkSkill> ActiveLinkSkills { get; private set; } = [];
    public override IReadOnlyList<TeamUnit> SubUnits => subUnits;
    public override IReadOnlyList<TeamUnit?> SubUnitSlots => subUnitSlots;
    public override string DeckName => PlayerDeck.name;
    public override int DeckNumber => PlayerDeck.deck_number;
    public override BasePlayerDeck BasePlayerDeck => PlayerDeck;
    public long TotalBattlePoint => subUnits.Sum(unit => unit.TotalBattlePoint);

    public override Team? GetTeam(TeamType teamType) =>
        Teams.ElementAtOrDefault((int)teamType) ?? DataFault.Report<Team>($"存在しないデッキのチーム({teamType})が指定されました");

    public override DeckPlayerDeck Clone() => PlayerDeck.Clone();

    public override bool IsLinkUnit(int playerSubUnitId) => PlayerDeck.IsLinkUnit(playerSubUnitId);

    public bool PlayerDeckEquals(DeckPlayerDeck other) => PlayerDeck.Equals(other);

    public bool IsEmptySubUnitSlots() => subUnits.Count == 0;

    public int GetLastUnitId() => subUnits.LastOrDefault()?.PlayerSubUnitId ?? UnitConstants.EmptyUnitId;

    public bool HasAvatarId(int avatarId) => subUnits.Exists(unit => unit.AvatarId == avatarId);

    /// <summary>A placed unit could wear something better.</summary>
    public bool HasTeamUnitBadge() => Teams.Any(team => team.IsBadge);

    /// <summary>The deck is in use and has room for a link unit.</summary>
    public bool IsBadge() =>
        EntityRepository.Get<DeckAssignmentEntity>().DeckAssignments.Any(row => row.deck_number == DeckNumber)
        && PlayerDeck.HasSettableLinkUnit();

    public bool IsPvpDeck() => IsPvpDeck(GameMode.pvp_attack) || IsPvpDeck(GameMode.pvp_defense);

    public bool IsPvpDeck(GameMode pvpMode) => EntityRepository.Get<DeckAssignmentEntity>().IsDeckAssignment(pvpMode, DeckNumber);

    /// <summary>For each kind of unit in the deck, the highest avatar that one of them wears.</summary>
    public IEnumerable<SubUnitAvatarData> SelectMaxRarityAvatarsForUnit() => subUnits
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
        waiting.Clear();
        foreach (var unit in EntityRepository.Get<PlayerUnitEntity>()?.SubUnits ?? [])
            waiting.AddWaitingUnit(TeamUnit.Create(unit, deck.deck_number));
        Place(deck);
        UpdateEquipments();
    }

    /// <summary>As <see cref="EditDeck"/> after a change of slots alone: units and equipment are not read again.</summary>
    public void EditSubUnit(DeckPlayerDeck deck)
    {
        subUnits.ForEach(waiting.AddWaitingUnit);
        Place(deck);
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
            [.. changes.player_deck_units.Where((slot, index) => !slot.Equals(PlayerDeck.player_deck_units.ElementAtOrDefault(index)))];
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

    void Place(DeckPlayerDeck deck)
    {
        front.Clear();
        support.Clear();
        subUnits.Clear();
        subUnitSlots.Clear();
        foreach (var slot in deck.player_deck_units.OrderBy(slot => slot.position))
        {
            // A unit that the player no longer owns leaves its slot empty.
            var unit = slot.IsFilled ? waiting.RemoveTeamSubUnit(slot.UnitId) : null;
            var team = front.IsFullDeckUnit ? support : front;
            team.AddDeckUnit(slot, unit ?? TeamUnit.CreateSubUnit(UnitConstants.EmptyUnitId, deck.deck_number));
            subUnitSlots.Add(unit);
            if (unit is not null)
                subUnits.Add(unit);
        }
        waiting.RefreshOrder();
        SetupLinkSkills(deck);
    }
}
