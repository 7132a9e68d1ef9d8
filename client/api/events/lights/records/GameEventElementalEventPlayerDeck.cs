/*
 * Holds a deck's condition id and units, which CopyTo carries together.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventElementalEventPlayerDeck
{
    public int conditional_deck_setting_id;
    public GameEventElementalEventPlayerDeckUnit[] player_deck_units = [];
}
