using System.Text.RegularExpressions;

namespace Thandry.Services.Network;

/// <summary>What every request needs besides its own record. The start-up fills it in two steps.</summary>
public static class NetworkSupervisor
{
    static NetworkSupervisor() => MainLoop.Resetting += Reset;

    /// <summary>Until then requests carry neither authorization nor user agent.</summary>
    public static bool IsSetupSession { get; private set; }

    /// <summary>Whether <see cref="AppSrvPort"/> follows the host.</summary>
    public static bool IsLocal { get; private set; }

    /// <summary>Scheme and host, without a final "/".</summary>
    public static string AppSrvUrl { get; private set; } = "";

    /// <summary>With its colon.</summary>
    public static string AppSrvPort { get; private set; } = "";

    /// <summary>The content server, ending in "/".</summary>
    public static string DlcSrvUrl { get; private set; } = "";

    public static string DeviceOs { get; private set; } = "";
    public static string StorePlatform { get; private set; } = "";
    public static bool IsDirectStorePlatform => StorePlatform == "direct";
    public static Func<string?>? TokenGetter { get; private set; }
    public static Func<string>? UserAgentGetter { get; private set; }

    /// <summary>Is told the server's time of each answer.</summary>
    public static Action<DateTimeOffset>? ResponseDateTimeOffset { get; private set; }

    /// <summary>Sent with every request.</summary>
    public static OrderedDictionary<string, string> AddHeaderKeyValues { get; } = [];

    /// <summary>Enough for the first request, which asks for the environment.</summary>
    public static void Initialize(
        bool isLocal, string appSrvUrl, string appSrvPort, string deviceOs, string storePlatform,
        Action<DateTimeOffset>? responseDateTimeOffset)
    {
        (IsLocal, AppSrvUrl, AppSrvPort) = (isLocal, appSrvUrl, appSrvPort);
        (DeviceOs, StorePlatform, ResponseDateTimeOffset) = (deviceOs, storePlatform, responseDateTimeOffset);
    }

    public static void SetupSession(
        bool isLocal, string appSrvUrl, string appSrvPort, string dlcSrvUrl, string deviceOs, string storePlatform,
        Func<string?>? tokenGetter, Func<string>? userAgentGetter, Action<DateTimeOffset>? responseDateTimeOffset)
    {
        Initialize(isLocal, appSrvUrl, appSrvPort, deviceOs, storePlatform, responseDateTimeOffset);
        (DlcSrvUrl, TokenGetter, UserAgentGetter, IsSetupSession) = (dlcSrvUrl, tokenGetter, userAgentGetter, true);
    }

    public static void SetCustomHeader(string key, string value) => AddHeaderKeyValues[key] = value;

    /// <summary>A world below 1 asks for the message to all worlds.</summary>
    public static string MaintenanceMessageFileUrl(int worldId)
    {
        var key = Regex.Match(AppSrvUrl, "://(?<host>.*?)-app").Groups["host"].Value is { Length: > 0 } host ? host : "production";
        return $"{DlcSrvUrl}maintenance/{key}/{(worldId < 1 ? "all" : $"world/{worldId}")}/messages.json";
    }

    static void Reset()
    {
        SetupSession(false, "", "", "", "", "", null, null, null);
        IsSetupSession = false;
        AddHeaderKeyValues.Clear();
    }
}
