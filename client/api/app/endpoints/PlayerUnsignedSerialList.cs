/*
 * Looks up a serial code of one campaign and receives per-world entries, the rewards, and a world
 * limitation of the same type that the world list response carries.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerUnsignedSerialListRequest : ApiRequest<PlayerUnsignedSerialListRequest, PlayerUnsignedSerialListResponse>
{
    public int campaign_id;
    public string serial_code = "";

    public override string GetPath => "/api/player/unsigned/serial/list";
}

public sealed partial class PlayerUnsignedSerialListResponse
    : ApiResponse<PlayerUnsignedSerialListRequest, PlayerUnsignedSerialListResponse>
{
    public SerialUrlSchemeInfo[] info_list = [];
    public ItemEntity[] reward_list = [];
    public WorldWorldLimitation world_limitation = new();
}
