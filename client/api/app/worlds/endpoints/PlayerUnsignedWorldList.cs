/*
 * Fetches the world lists, the main world and the limitation without parameters. The raw lists may
 * hold worlds that the game data lacks; AllWorlds and PlayerWorlds leave those out.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerUnsignedWorldListRequest : ApiRequest<PlayerUnsignedWorldListRequest, PlayerUnsignedWorldListResponse>
{
    public override string GetPath => "/api/player/unsigned/world_list";
}

public sealed partial class PlayerUnsignedWorldListResponse : ApiResponse<PlayerUnsignedWorldListRequest, PlayerUnsignedWorldListResponse>
{
    public WorldWorld[] all_world_list = [];
    public WorldMainWorld main_world = new();
    public WorldWorld[] player_world_list = [];
    public WorldWorldLimitation world_limitation = new();
}
