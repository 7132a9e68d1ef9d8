/*
 * Places one unit, with its avatar, at a position in a deck.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventPlayerDeckUnit
{
    public int avatar_id;
    public int position;
    public int unit_id;
}
