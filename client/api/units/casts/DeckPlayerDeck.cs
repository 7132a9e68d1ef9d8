namespace Korvane.Network.Apis;

/// <summary>A numbered party. Two decks' slots are matched by their index.</summary>
public partial class DeckPlayerDeck : SlottedPlayerDeck
{
    public override BaseDeckUnit[] Slots => player_deck_units;

    /// <summary>The link units that the player still owns.</summary>
    public UnitPlayerSubUnit[] LinkUnits =>
        [.. deck_link_player_sub_unit_ids.Select(id => Owned?.GetSubUnit(id)).OfType<UnitPlayerSubUnit>()];

    static PlayerUnitEntity Owned => EntityRepository.Get<PlayerUnitEntity>();

    public DeckPlayerDeck Clone() => RecordCopy.Deep(this);

    /// <summary>The order of the link units does not count.</summary>
    public bool Equals(DeckPlayerDeck? other) =>
        name == other?.name
        && deck_link_player_sub_unit_ids.Order().SequenceEqual(other.deck_link_player_sub_unit_ids.Order())
        && HasSameSlots(other);

    public void CopyTo(DeckPlayerDeck deck)
    {
        (deck.name, deck.deck_number) = (name, deck_number);
        foreach (var (from, to) in player_deck_units.Zip(deck.player_deck_units))
            to.deck_number = from.deck_number;
        deck.Paste(this);
    }

    /// <summary>Takes the units and the link units of another deck; name and number stay.</summary>
    public void Paste(DeckPlayerDeck deck)
    {
        PasteSlots(deck);
        SetLinkUnits([.. deck.deck_link_player_sub_unit_ids]);
    }

    /// <summary>Adds the places that only the other deck has, and leaves them empty.</summary>
    public void AddPlacesOf(DeckPlayerDeck deck) => player_deck_units =
    [
        .. player_deck_units,
        .. deck.player_deck_units.Skip(player_deck_units.Length)
            .Select(slot => new DeckPlayerDeckUnit { deck_number = deck_number, position = slot.position }),
    ];

    public void SetLinkUnits(int[] playerSubUnitIds)
    {
        if (playerSubUnitIds.Any(IsSetUnitInBattleDeck))
            Log.Error("FrontかSupportに設定しているユニットをリンクユニットに登録しようとしました!!");
        else
            deck_link_player_sub_unit_ids = playerSubUnitIds;
    }

    /// <summary>A unit that sits in another slot changes places, and a link unit stops being one.</summary>
    public void SetSubUnit(int deckPosition, int unitId)
    {
        if (!TrySeat(deckPosition, unitId))
            Log.Error($"デッキ({deck_number}に存在しない({deckPosition})番目に対してユニット({unitId})を配置しようとしました");
        else if (IsLinkUnit(unitId))
            SetLinkUnits([.. deck_link_player_sub_unit_ids.Where(id => id != unitId)]);
    }

    public void NotifyUpdate(DeckUpdatedDeckName? updatedName)
    {
        if (updatedName?.deck_number == deck_number)
            name = updatedName.deck_name;
    }

    public bool IsLinkUnit(int playerSubUnitId) => deck_link_player_sub_unit_ids.Contains(playerSubUnitId);

    public bool IsSetUnitInDeck(int playerSubUnitId) => IsSetUnitInBattleDeck(playerSubUnitId) || IsLinkUnit(playerSubUnitId);

    /// <summary>A link slot is free, and the player has a unit that could fill it.</summary>
    public bool HasSettableLinkUnit()
    {
        if (deck_link_player_sub_unit_ids.Length >= (EntityRepository.GetOrNull<DeckEntity>()?.MaxDeckLinkUnitSlotCount() ?? 0))
            return false;
        var required = CommonSettingType.link_skill_condition_breakthrough_count.ToValue();
        return Owned.SubUnits.Any(unit => unit.character.breakthrough >= required && !IsSetUnitInDeck(unit.id));
    }
}
