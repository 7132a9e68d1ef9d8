/*
 * Holds a deck name and the opening that offsets log times.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleBattleResource
{
    public string deck_name = "";
    public int opening_seconds;
}
