/*
 * Attaches context to crash reports. Initialize starts the service if a usable address is
 * configured and sets the attributes of the build; the other methods then pass players, worlds and
 * breadcrumbs on to it. Until then the client is null and their calls are dropped, not kept for
 * later, so Initialize has to come first.
 */
using Pellox.Outside;

namespace Pellox.Common;

/// <summary>Tells the crash reports who was playing where. Before <see cref="Initialize"/> it does nothing.</summary>
public sealed class CrashReportHandler : Component
{
    ICrashReportService? client;

    /// <summary>
    /// Without a token the result is empty, which is no absolute address, so Initialize leaves
    /// reporting off.
    /// </summary>
    public static string GetServerUrl() => Deployment.CrashReportToken is { Length: > 0 } token
        ? $"{Deployment.CrashReportUrl}/thandry/{token}/json"
        : "";

    public void Initialize()
    {
        // A second call ends here, so the service is started only once.
        if (client is not null || !Uri.TryCreate(GetServerUrl(), UriKind.Absolute, out var url))
            return;
        client = OutsideServices.CrashReports;
        client.Start(url).AddTo(this);
        AddAttribute("Environment", Environment.Current.Name);
        AddAttribute("BuildRevision", Deployment.BuildRevision);
        AddAttribute("BuildBranch", Deployment.BuildBranch);
    }

    public void AddAttribute(string key, string? value) => client?.SetAttribute(key, value);

    /// <summary>
    /// A world that is not in the master data sets the attribute to null.
    /// </summary>
    public void UpdateWorldAttribute(int worldId) =>
        AddAttribute("WorldName", MasterDataManager.Current.World.FirstOrDefault(worldId)?.Name);

    public void UpdatePlayerAttribute(PlayerPlayer player)
    {
        AddAttribute("PlayerId", player.player_id);
        UpdatePlayerNameAttribute(player.name);
    }

    public void UpdatePlayerNameAttribute(string playerName) => AddAttribute("PlayerName", playerName);

    public void LeaveBreadcrumb(string? message) => client?.LeaveBreadcrumb(message ?? "");

    public void Send(string message) => client?.Send(message);

    protected override void OnCreated() => Node.SurviveSceneLoads();
}
