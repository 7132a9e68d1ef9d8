/*
 * Serves as a narrower counterpart of the environment call: its response carries dlc_ver and
 * option, without the server URLs.
 */
namespace Korvane.Network.Apis;

public sealed partial class EnvironmentDlcVersionRequest : ApiRequest<EnvironmentDlcVersionRequest, EnvironmentDlcVersionResponse>
{
    public override string GetPath => "/api/environment/dlc_version";
}

public sealed partial class EnvironmentDlcVersionResponse : ApiResponse<EnvironmentDlcVersionRequest, EnvironmentDlcVersionResponse>
{
    public string dlc_ver = "";
    public string option = "";
}
