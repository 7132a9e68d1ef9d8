namespace Korvane.Network.Entities;

/// <summary>The player's decks by number. It is built from the units and the equipment, so those come first.</summary>
public sealed class DeckEntity : Entity<DeckEntity>
{
    readonly OrderedDictionary<int, Deck> decks = [];
    readonly DeckAllUnitDeckPlayerDeckInfo[] allUnitDecks;

    public DeckEntity(DeckPlayerDeck[] playerDecks, DeckAllUnitDeckPlayerDeckInfo[] allUnitDecks, int linkSkillConditionUnitCount)
    {
        this.allUnitDecks =
            [.. Enum.GetValues<AllUnitDeckType>().Select(type => allUnitDecks.FirstWith(deck => deck.AllUnitDeckType, type) ?? new(type))];
        LinkSkillConditionUnitCount = linkSkillConditionUnitCount;
        Update(playerDecks);
    }

    public IReadOnlyList<Deck> Decks => decks.Values;
    public Deck? ProduceDeck => GetDeck(GameMode.stage);

    /// <summary>Finales are played with an empty slot, though some unit could fill it.</summary>
    public bool IsSomebodyLeftOut => GetDeck(GameMode.boss) is { PlayerDeck: var deck }
        && deck.player_deck_units.Any(slot => !slot.IsFilled)
        && EntityRepository.Get<PlayerUnitEntity>().SubUnits.Any(unit => !deck.IsSetUnitInDeck(unit.id));

    /// <summary>How many units have broken through far enough to be link units.</summary>
    public int LinkSkillConditionUnitCount { get; private set; }

    public Deck? GetDeck(GameMode gameMode) =>
        EntityRepository.Get<DeckAssignmentEntity>()?.GetAssignment(gameMode) is { deck_number: var number }
        ? GetDeckOrNull(number) ?? DataFault.Report<Deck>($"デッキ番号({number})のデッキが存在しません")
        : null;

    public Deck? GetDeck(int deckNumber) => GetDeckOrNull(deckNumber) ?? DataFault.Report<Deck>($"存在しないデッキ番号({deckNumber})が指定されました");

    public Deck? GetDeckOrNull(int deckNumber) => decks.GetValueOrDefault(deckNumber);

    public DeckAllUnitDeckPlayerDeckInfo? GetAllUnitDeck(AllUnitDeckType type) =>
        allUnitDecks.FirstWith(deck => deck.AllUnitDeckType, type);

    public Deck? GetHighestTotalPowerDeck() => Decks.MaxBy(deck => deck.TotalBattlePoint);

    public bool IsEmptyPlayerDeckSubUnitSlots(int deckNumber) => GetDeckOrNull(deckNumber)?.IsEmptySubUnitSlots() ?? false;

    public bool IsSetUnitInDeck(int playerSubUnitId) => Decks.Any(deck => deck.PlayerDeck.IsSetUnitInDeck(playerSubUnitId));

    public bool IsSetUnitInBattleDeck(int playerSubUnitId) => Decks.Any(deck => deck.PlayerDeck.IsSetUnitInBattleDeck(playerSubUnitId));

    public bool IsLinkUnit(int playerSubUnitId) => Decks.Any(deck => deck.IsLinkUnit(playerSubUnitId));

    public bool IsLinkUnit(int deckNumber, int playerSubUnitId) => GetDeckOrNull(deckNumber)?.IsLinkUnit(playerSubUnitId) ?? false;

    public int MaxDeckLinkUnitSlotCount() => MasterDataManager.Current.LinkSkillDeckCount
        .Where(row => row.UnitCountCondition <= LinkSkillConditionUnitCount)
        .MaxBy(row => row.UnitCountCondition)?.DeckCount ?? 0;

    /// <summary>Stores a copy of the record. The model of that number stays the same object, so whoever holds it sees the change.</summary>
    public void Update(DeckPlayerDeck deck)
    {
        if (decks.TryGetValue(deck.deck_number, out var model))
            model.SetPlayerDeck(deck);
        else
            decks[deck.deck_number] = new(deck);
        UpdateDeckBadge();
        Broker.Default.Publish(new UpdatedDeckMessage(deck.deck_number));
    }

    public void Update(DeckPlayerDeck[] playerDecks)
    {
        foreach (var deck in playerDecks)
        {
            deck.AlignUnits();
            Update(deck);
        }
    }

    /// <summary>Sets every deck up again, after the player's units have become more or fewer.</summary>
    public void NotifyUpdate()
    {
        foreach (var deck in Decks)
            deck.EditDeck(deck.PlayerDeck);
    }

    public void NotifyUpdate(UnitPlayerSubUnit updatedUnit)
    {
        foreach (var deck in Decks)
            deck.NotifyUpdate(updatedUnit);
        UpdateDeckBadge();
    }

    /// <summary>Units that have left the player leave their slots too, and the others move up.</summary>
    public void RemoveUnits(int[] playerSubUnitIds)
    {
        foreach (var record in Decks.Select(deck => deck.PlayerDeck))
        {
            foreach (var slot in record.player_deck_units.Where(slot => playerSubUnitIds.Contains(slot.UnitId)))
                slot.UnitId = UnitConstants.EmptyUnitId;
            record.AlignUnits();
            record.SetLinkUnits([.. record.deck_link_player_sub_unit_ids.Except(playerSubUnitIds)]);
        }
        NotifyUpdate();
    }

    public void UpdateEquipments()
    {
        foreach (var deck in Decks)
            deck.UpdateEquipments();
        UpdateDeckBadge();
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
    }

    /// <summary>The count only ever rises.</summary>
    public void UpdateLinkSkillConditionUnitCount(int count)
    {
        if (count <= LinkSkillConditionUnitCount)
            return;
        LinkSkillConditionUnitCount = count;
        UpdateDeckBadge();
    }

    public void UpdateDeckBadge() => Broker.Default.Publish(new UpdateDeckBadge());

    public void RequestDeckList(Action? callback) =>
        new DeckListRequest().ToTask(isBlockTap: true).OnResponse(_ => callback?.Invoke()).AddToTaskQueue();
}
