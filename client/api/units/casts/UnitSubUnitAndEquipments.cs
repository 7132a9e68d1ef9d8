namespace Korvane.Network.Apis;

/// <summary>One slot of another player's deck.</summary>
public partial class UnitSubUnitAndEquipments : IDeckUnit
{
    public TeamType TeamType => DeckConstants.TeamOf(position);
    public int Position => position;
    public int TeamPosition => position % DeckConstants.MaxMainDeckSize;

    /// <summary>The kind of unit, unlike in the player's own decks.</summary>
    public int UnitId => unit.character.unit_id;

    public IPlayerUnit? PlayerUnit => IsEmpty ? null : unit;
    public bool IsEmpty => UnitId == UnitConstants.EmptyUnitId;
}
