/*
 * Sends a secret_key with a user id and secret, and receives a device_id and player_id. Nesting
 * keeps ConnectInfo apart from the differently shaped type of that name in
 * IdpwConnectListResponse.
 */
namespace Korvane.Network.Apis;

public sealed partial class IdpwAddDeviceRequest : ApiRequest<IdpwAddDeviceRequest, IdpwAddDeviceResponse>
{
    public string secret_key = "";
    public ConnectInfo connect_info = new();

    public override string GetPath => "/dasc/idpw/v1/add_device";

    public sealed partial class ConnectInfo
    {
        public string user_id = "";
        public string user_secret = "";
    }
}

public sealed partial class IdpwAddDeviceResponse : ApiResponse<IdpwAddDeviceRequest, IdpwAddDeviceResponse>
{
    public string device_id = "";
    public string player_id = "";
}
