/*
 * Queues a single request whose response sets up the content index. The resolver is cleared before
 * the new version is recorded, and an empty option list leaves the additional key values
 * untouched.
 */
namespace Pellox.Common;

/// <summary>Asks for the content version and the launch settings.</summary>
public sealed class AppConfigUpdateTask : WaterfallTask
{
    public AppConfigUpdateTask() => Enqueue(new EnvironmentDlcVersionRequest().ToTask().OnResponse(ResolveDlcVersion));

    static void ResolveDlcVersion(EnvironmentDlcVersionResponse response)
    {
        Indexer.ClearResolver();
        LaunchInformation.InitIndexVersion(response.dlc_ver);
        if (response.option.Length > 0)
            LaunchInformation.InitAdditionalKeyValues(response.option);
    }
}
