/*
 * One deck slot: the id of the seated unit and its position.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventPlayerDeckUnit
{
    public int player_sub_unit_id;
    public int position;
}
