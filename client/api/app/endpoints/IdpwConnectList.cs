/*
 * Sends a device_id and secret_key and receives an array of connections, each with a platform,
 * version and connect_id.
 */
namespace Korvane.Network.Apis;

public sealed partial class IdpwConnectListRequest : ApiRequest<IdpwConnectListRequest, IdpwConnectListResponse>
{
    public string device_id = "";
    public string secret_key = "";

    /// <summary>
    /// The path starts with /das, unlike the /dasc/idpw/v1 prefix of the add, connect and register
    /// calls.
    /// </summary>
    public override string GetPath => "/das/connect/list";
}

public sealed partial class IdpwConnectListResponse : ApiResponse<IdpwConnectListRequest, IdpwConnectListResponse>
{
    public ConnectInfo[] connects = [];

    public sealed partial class ConnectInfo
    {
        public string platform = "";
        public string version = "";
        public string connect_id = "";
    }
}
