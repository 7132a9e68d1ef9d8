/*
 * Claims a serial code for one world: campaign_id and serial_code match the fields of the list
 * call, and world_id adds the choice of world.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerUnsignedSerialReceiveRequest
    : ApiRequest<PlayerUnsignedSerialReceiveRequest, PlayerUnsignedSerialReceiveResponse>
{
    public int campaign_id;
    public string serial_code = "";
    public int world_id;

    public override string GetPath => "/api/player/unsigned/serial/receive";
}

public sealed partial class PlayerUnsignedSerialReceiveResponse
    : ApiResponse<PlayerUnsignedSerialReceiveRequest, PlayerUnsignedSerialReceiveResponse>;
