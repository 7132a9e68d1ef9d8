/*
 * Presents one deck slot as an IDeckUnit, deriving team and place from its position and finding
 * the player's unit through the repository.
 */
namespace Korvane.Network.Apis;

public partial class DeckPlayerDeckUnit : IDeckUnit, IEquatable<DeckPlayerDeckUnit>
{
    public int DeckNumber => deck_number;
    public int Position { get => position; set => position = value; }
    public int UnitId { get => player_sub_unit_id; set => player_sub_unit_id = value; }
    public TeamType TeamType => DeckConstants.TeamOf(position);
    /// <summary>
    /// The remainder restarts the count in each team: with a team size of 5, position 7 would give
    /// 2.
    /// </summary>
    public int TeamPosition => position % DeckConstants.MaxMainDeckSize;
    /// <summary>
    /// Null when the repository has no PlayerUnitEntity, as well as when the unit is not found.
    /// </summary>
    public IPlayerUnit? PlayerUnit => EntityRepository.Get<PlayerUnitEntity>()?.GetSubUnitOrNull(player_sub_unit_id);

    /// <summary>It holds no unit that the player owns.</summary>
    public bool IsEmpty => PlayerUnit is null;

    /// <summary>It names a unit, owned or not.</summary>
    public bool IsFilled => player_sub_unit_id != UnitConstants.EmptyUnitId;

    /// <summary>
    /// The deck number is not compared. A null other fails the first test, so other.position is not
    /// reached.
    /// </summary>
    public bool Equals(DeckPlayerDeckUnit? other) => player_sub_unit_id == other?.player_sub_unit_id && position == other.position;
}
