/*
 * Names a member by player unit id alone, without a position.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckAllUnitDeckPlayerDeckUnit
{
    public int player_sub_unit_id;
}
