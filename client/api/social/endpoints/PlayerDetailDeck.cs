/*
 * Fetches the deck of a player for one game mode; the player is named by player id and world id
 * together.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerDetailDeckRequest : ApiRequest<PlayerDetailDeckRequest, PlayerDetailDeckResponse>
{
    public int game_mode;
    public string player_id = "";
    public int world_id;

    public override string GetPath => "/api/player/detail/deck";
}

public sealed partial class PlayerDetailDeckResponse : ApiResponse<PlayerDetailDeckRequest, PlayerDetailDeckResponse>
{
    public DeckPlayerDeckInfo player_deck_info = new();
}
