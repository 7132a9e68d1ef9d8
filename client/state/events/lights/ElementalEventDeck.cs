/*
 * Shows and saves the player's deck for one condition of an elemental event. PlayerDeck is the
 * deck's own copy of the record, while EditDeck and EditSubUnit can display another record without
 * touching it. RequestUpdate sends an edited record and, once the server has answered, stores it
 * in the event's model; PlayerDeck changes only through SetPlayerDeck.
 */
namespace Korvane.Network.Models;

/// <summary>A deck that takes only units of one element. It knows neither link skills nor equipment.</summary>
public sealed class ElementalEventDeck : BaseDeck
{
    readonly int elementalEventId;

    /// <summary>Packs the units of the given record to the front, then keeps a copy of it.</summary>
    public ElementalEventDeck(int elementalEventId, GameEventElementalEventPlayerDeck deck)
    {
        this.elementalEventId = elementalEventId;
        // This reorders the caller's record too, because the copy is made afterwards.
        deck.AlignUnits();
        PlayerDeck = deck.Clone();
        // PlayerDeck must be set by now, since EditDeck reads the condition's id from it.
        EditDeck(PlayerDeck);
    }

    public GameEventElementalEventPlayerDeck PlayerDeck { get; private set; }
    public int ConditionalDeckSettingId => PlayerDeck.conditional_deck_setting_id;

    /// <summary>
    /// Keeps the row it found first, so a record for another condition needs a new deck.
    /// </summary>
    public ElementalEventConditionalDeckSettingData? ConditionalDeckSetting =>
        field ??= MasterDataManager.Current.ElementalEventConditionalDeckSetting.FirstOrDefaultWithErrorLog(ConditionalDeckSettingId);

    public override string DeckName => "";
    public override int DeckNumber => 0;
    public override BasePlayerDeck BasePlayerDeck => PlayerDeck;

    public override GameEventElementalEventPlayerDeck Clone() => PlayerDeck.Clone();

    public override bool IsLinkUnit(int playerSubUnitId) => false;

    public bool PlayerDeckEquals(GameEventElementalEventPlayerDeck other) => PlayerDeck.Equals(other);

    public void SetPlayerDeck(GameEventElementalEventPlayerDeck deck)
    {
        PlayerDeck = deck.Clone();
        EditDeck(PlayerDeck);
    }

    /// <summary>Shows another record without making it the deck's own.</summary>
    public void EditDeck(GameEventElementalEventPlayerDeck deck)
    {
        var owned = EntityRepository.Get<PlayerUnitEntity>()?.SubUnits ?? [];
        Muster(deck, owned.Where(IsEligible), ConditionalDeckSettingId);
    }

    /// <summary>
    /// Passes on no owned units, unlike EditDeck, which looks them up and filters them by element.
    /// </summary>
    public void EditSubUnit(GameEventElementalEventPlayerDeck deck) => Rearrange(deck, ConditionalDeckSettingId);

    /// <summary>Sends all filled slots, changed or not.</summary>
    public override void RequestUpdate(BasePlayerDeck requestDeck, Action<IDeckEditResponse>? onResponse)
    {
        // An unchanged record, or one of another kind, is answered at once without a request, and
        // IsUpdated is not set here.
        if (requestDeck is not GameEventElementalEventPlayerDeck edited || PlayerDeckEquals(edited))
        {
            onResponse?.Invoke(new GameEventElementalEventDeckUpdateResponse());
            return;
        }
        // Two copies, taken now so that edits made while the request runs do not reach them: the
        // model gets the one with its empty slots, the server the one without.
        var (saved, sent) = (edited.Clone(), edited.Clone());
        sent.player_deck_units = Array.FindAll(sent.player_deck_units, slot => slot.IsFilled);
        new GameEventElementalEventDeckUpdateRequest { update_deck = sent }
            .ToTask()
            .OnResponse(response =>
            {
                EntityRepository.Get<GameEventEntity>()?.ElementalEvents.Get(elementalEventId).UpdateDeck(ConditionalDeckSettingId, saved);
                response.IsUpdated = true;
                onResponse?.Invoke(response);
            })
            .AddToTaskQueue();
    }

    /// <summary>
    /// Without a setting, or with one that has no elemental condition, no unit is eligible.
    /// </summary>
    bool IsEligible(UnitPlayerSubUnit unit) =>
        ConditionalDeckSetting is { IsElementalCondition: true } setting && unit.Unit?.ElementType == setting.ElementType;
}
