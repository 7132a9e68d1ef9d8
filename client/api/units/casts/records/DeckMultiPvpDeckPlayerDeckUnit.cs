/*
 * Holds only a unit id; no position is stored with it.
 */
namespace Korvane.Network.Apis;

public sealed partial class DeckMultiPvpDeckPlayerDeckUnit
{
    public int player_sub_unit_id;
}
