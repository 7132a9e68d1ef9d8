/*
 * Asks for the URLs of the app and dlc servers. The request adds only its path, and both URLs are
 * empty strings until a reply fills them.
 */
namespace Korvane.Network.Apis;

public sealed partial class PassApiEnvironmentServerUrlRequest
    : ApiRequest<PassApiEnvironmentServerUrlRequest, PassApiEnvironmentServerUrlResponse>
{
    public override string GetPath => "/pass/api/environment/server_url";
}

public sealed partial class PassApiEnvironmentServerUrlResponse
    : ApiResponse<PassApiEnvironmentServerUrlRequest, PassApiEnvironmentServerUrlResponse>
{
    public string app_server_url = "";
    public string dlc_server_url = "";
}
