/*
 * Backs the abstract slot members with plain fields, so seating or pasting units writes straight
 * into them.
 */
namespace Korvane.Network.Apis;

public partial class DeckPlayerDeckUnit : BaseDeckUnit
{
    public override int DeckNumber => deck_number;
    public override int Position { get => position; set => position = value; }
    public override int UnitId { get => player_sub_unit_id; set => player_sub_unit_id = value; }
}
