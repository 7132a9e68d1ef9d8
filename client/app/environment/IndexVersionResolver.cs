namespace Pellox.AppConfigurations;

/// <summary>Points the catalogue at the content version that the server named at boot.</summary>
public sealed class IndexVersionResolver : IIndexVersionResolver
{
    public string? Version => LaunchInformation.IndexVersion;
    public string HostingURL => NetworkSupervisor.DlcSrvUrl;

    public IEnumerator Resolve()
    {
        LaunchInformation.InitIndexVersion("");
        yield break;
    }

    public void ResetStart() => LaunchInformation.Clear();
}
