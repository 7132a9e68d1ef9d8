/*
 * Tells a client which server address to use and which content version to load. Both version
 * answers go through ContentVersion, so they refuse in the same way while there is no version.
 */
namespace Korvane.Services;

static class EnvironmentHandlers
{
    const string LaunchSettings = "{}";

    [Anonymous]
    public static PassApiEnvironmentServerUrlResponse ServerUrl(PassApiEnvironmentServerUrlRequest request, Call call) =>
        new() { app_server_url = call.Services.Url, dlc_server_url = call.Services.Url };

    [Anonymous]
    public static EnvironmentDlcVersionResponse DlcVersion(EnvironmentDlcVersionRequest request, Call call) =>
        new() { dlc_ver = ContentVersion(call), option = LaunchSettings };

    public static EnvironmentResponse Environment(EnvironmentRequest request, Call call) =>
        new() { dlc_ver = ContentVersion(call), option = LaunchSettings };

    /// <summary>
    /// A null version becomes a refusal, so no answer goes out without a dlc_ver.
    /// </summary>
    static string ContentVersion(Call call) =>
        call.Services.Content.Version ?? throw new Refusal(ErrorCodes.NoContentVersion, "No content has been built.");
}
