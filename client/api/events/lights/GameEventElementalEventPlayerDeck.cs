/*
 * Fits an elemental event deck to SlottedPlayerDeck, which does the comparing, pasting and seating
 * of slots. The deck finds its area through conditional_deck_setting_id, an id that takes no part
 * in equality.
 */
namespace Korvane.Network.Apis;

/// <summary>The player's deck for one condition. Two decks' slots are matched by their index.</summary>
public partial class GameEventElementalEventPlayerDeck : SlottedPlayerDeck
{
    public override BaseDeckUnit[] Slots => player_deck_units;
    /// <summary>
    /// Each slot is widened before the sum, so the total may pass the range of int: 1,500,000,000
    /// twice gives 3,000,000,000. A slot without a PlayerUnit adds 0.
    /// </summary>
    public long TotalBattlePoint => player_deck_units.Sum(slot => (long)(slot.PlayerUnit?.Character.total_battle_point ?? 0));

    public ElementalEventAreaData? Area =>
        MasterDataManager.Current.ElementalEventArea.FirstWith(row => row.ConditionalDeckSettingId, conditional_deck_setting_id);

    public GameEventElementalEventPlayerDeck Clone() => RecordCopy.Deep(this);

    /// <summary>Only the slots count.</summary>
    public bool Equals(GameEventElementalEventPlayerDeck? other) =>
        other is not null && HasSameSlots(other);

    public bool IsSetUnitInDeck(int playerSubUnitId) => IsSetUnitInBattleDeck(playerSubUnitId);

    /// <summary>
    /// Overwrites the target's condition id as well as its slots, so the target's Area changes with
    /// it.
    /// </summary>
    public void CopyTo(GameEventElementalEventPlayerDeck deck)
    {
        deck.conditional_deck_setting_id = conditional_deck_setting_id;
        deck.PasteSlots(this);
    }

    /// <summary>A unit that sits in another slot changes places.</summary>
    public void SetSubUnit(int deckPosition, int unitId)
    {
        // A refused seat is logged, not thrown, so the caller gets no sign of it.
        if (!TrySeat(deckPosition, unitId))
            Log.Error($"{nameof(GameEventElementalEventPlayerDeck)}に存在しない({deckPosition})番目に対してユニット({unitId})を配置しようとしました");
    }
}

public partial class GameEventElementalEventPlayerDeckUnit : BaseDeckUnit
{
    public override int DeckNumber => 0;
    public override int Position { get => position; set => position = value; }
    public override int UnitId { get => player_sub_unit_id; set => player_sub_unit_id = value; }
}
