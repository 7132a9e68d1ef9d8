namespace Korvane.Network.Apis;

/// <summary>What the slots of numbered decks and of event decks have in common.</summary>
public abstract class BaseDeckUnit : IDeckUnit
{
    public abstract int DeckNumber { get; }
    public abstract int Position { get; set; }
    public abstract int UnitId { get; set; }
    public TeamType TeamType => DeckConstants.TeamOf(Position);
    public int TeamPosition => Position % DeckConstants.MaxMainDeckSize;
    public IPlayerUnit? PlayerUnit => EntityRepository.Get<PlayerUnitEntity>()?.GetSubUnitOrNull(UnitId);

    /// <summary>It holds no unit that the player owns.</summary>
    public bool IsEmpty => PlayerUnit is null;

    /// <summary>It names a unit, owned or not.</summary>
    public bool IsFilled => UnitId != UnitConstants.EmptyUnitId;

    public bool IsSame(BaseDeckUnit? other) => UnitId == other?.UnitId && Position == other.Position;
}
