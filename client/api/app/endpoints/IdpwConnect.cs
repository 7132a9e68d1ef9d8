/*
 * Sends a device_id and secret_key together with a nested user id and secret; the response
 * declares no fields, so it adds nothing to its base type here.
 */
namespace Korvane.Network.Apis;

public sealed partial class IdpwConnectRequest : ApiRequest<IdpwConnectRequest, IdpwConnectResponse>
{
    public string device_id = "";
    public string secret_key = "";
    public ConnectInfo connect_info = new();

    public override string GetPath => "/dasc/idpw/v1/connect";

    public sealed partial class ConnectInfo
    {
        public string user_id = "";
        public string user_secret = "";
    }
}

public sealed partial class IdpwConnectResponse : ApiResponse<IdpwConnectRequest, IdpwConnectResponse>;
