/*
 * Treats a deck as a set of owned unit ids: order and slots carry no meaning, so its members
 * report fixed positions. ToRequestDiff lists additions only: going from units 1 and 2 to 2 and 3
 * yields just 3, and the departure of 1 is not expressed.
 */
namespace Korvane.Network.Apis;

/// <summary>A deck without positions, in which any number of units take part.</summary>
public partial class DeckAllUnitDeckPlayerDeckInfo : BasePlayerDeck
{
    public DeckAllUnitDeckPlayerDeckInfo() { }

    public DeckAllUnitDeckPlayerDeckInfo(AllUnitDeckType type) => all_unit_deck_type = (int)type;

    public override IDeckUnit[] Units => player_deck_units;
    public AllUnitDeckType AllUnitDeckType => (AllUnitDeckType)all_unit_deck_type;

    IEnumerable<int> UnitIds => player_deck_units.Select(member => member.UnitId);

    public DeckAllUnitDeckPlayerDeckInfo Clone() => RecordCopy.Deep(this);

    /// <summary>
    /// Units 3, 5 equal 5, 3. A null other fails the type comparison first, so its ids are never
    /// read.
    /// </summary>
    public bool Equals(DeckAllUnitDeckPlayerDeckInfo? other) =>
        all_unit_deck_type == other?.all_unit_deck_type && UnitIds.ToHashSet().SetEquals(other.UnitIds);

    /// <summary>The members that have joined since <paramref name="old"/>.</summary>
    public DeckAllUnitDeckPlayerDeckInfo ToRequestDiff(DeckAllUnitDeckPlayerDeckInfo old) =>
        new(AllUnitDeckType) { player_deck_units = [.. player_deck_units.ExceptBy(old.UnitIds, member => member.UnitId)] };
}

public partial class DeckAllUnitDeckPlayerDeckUnit : IDeckUnit
{
    public TeamType TeamType => TeamType.Waiting;
    public int Position => 0;
    public int TeamPosition => 0;
    public int UnitId => player_sub_unit_id;
    public IPlayerUnit? PlayerUnit => EntityRepository.Get<PlayerUnitEntity>()?.GetSubUnitOrNull(player_sub_unit_id);
    /// <summary>
    /// Membership alone counts as filled, even when PlayerUnit finds no owned unit.
    /// </summary>
    public bool IsEmpty => false;
}
