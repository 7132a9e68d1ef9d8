/*
 * Sends the id of the new main world and receives the main world record, whose id OnFinishResponse
 * then stores in WorldSettings.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerUnsignedMainWorldUpdateRequest
    : ApiRequest<PlayerUnsignedMainWorldUpdateRequest, PlayerUnsignedMainWorldUpdateResponse>
{
    public int main_world_id;

    public override string GetPath => "/api/player/unsigned/main_world/update";
}

public sealed partial class PlayerUnsignedMainWorldUpdateResponse
    : ApiResponse<PlayerUnsignedMainWorldUpdateRequest, PlayerUnsignedMainWorldUpdateResponse>
{
    public WorldMainWorld main_world = new();
}
