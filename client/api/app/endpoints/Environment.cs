/*
 * Requests the environment without parameters; the answer holds dlc_ver, an option and two server
 * URLs, all strings that start empty.
 */
namespace Korvane.Network.Apis;

public sealed partial class EnvironmentRequest : ApiRequest<EnvironmentRequest, EnvironmentResponse>
{
    public override string GetPath => "/api/environment/";
}

public sealed partial class EnvironmentResponse : ApiResponse<EnvironmentRequest, EnvironmentResponse>
{
    public string dlc_ver = "";
    public string option = "";
    public string review_app_srv_url = "";
    public string review_dlc_srv_url = "";
}
