/*
 * Fetches data on several players in one call, with data_type flags telling which values are
 * wanted. Reply entries repeat the player id and world id, so they can be matched without relying
 * on their order.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerMultiplePlayersDataRequest
    : ApiRequest<PlayerMultiplePlayersDataRequest, PlayerMultiplePlayersDataResponse>
{
    public PlayerMultiplePlayersDataRequestDataType data_type = new();
    public PlayerMultiplePlayersDataRequestPlayers[] players = [];

    public override string GetPath => "/api/player/multiple_players_data";
}

public sealed partial class PlayerMultiplePlayersDataResponse
    : ApiResponse<PlayerMultiplePlayersDataRequest, PlayerMultiplePlayersDataResponse>
{
    public PlayerMultiplePlayersDataResponsePlayerDataList[] player_data_list = [];
}
