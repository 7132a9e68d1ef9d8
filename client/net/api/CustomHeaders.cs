using System.Text;

namespace Thandry.Services.Network;

/// <summary>The headers of one request, with the id by which the server knows it when it is sent again.</summary>
public sealed class CustomHeaders
{
    readonly OrderedDictionary<string, string> headers = [];
    readonly List<IReadOnlyDictionary<string, string>> headersList = [];

    public string RequestId { get; private set; } = NewRequestId();

    /// <summary>The token of the last dispatch.</summary>
    public string AccessToken { get; private set; } = "";

    public void ResetRequestId() => RequestId = NewRequestId();

    public void SetCustomHeader(string key, string value) => headers.Add(key, value);

    public void AddCustomHeaders(IReadOnlyDictionary<string, string> map) => headersList.Add(map);

    /// <summary>Writes every header with its present value. Of two with one name the later wins.</summary>
    public void Dispatch(Action<string, string> set)
    {
        set("Content-Type", "application/json; charset=utf-8");
        set("Accept-Encoding", "text/plain");
        if (NetworkSupervisor.IsSetupSession)
        {
            AccessToken = NetworkSupervisor.TokenGetter?.Invoke() ?? "";
            set(HeaderNames.Authorization, $"{WireSettings.AuthorizationScheme} {AccessToken}");
            set(HeaderNames.UserAgent, EscapeNonAscii(NetworkSupervisor.UserAgentGetter?.Invoke() ?? ""));
        }
        set(HeaderNames.RequestId, RequestId);
        set(HeaderNames.DeviceOs, NetworkSupervisor.DeviceOs);
        set(HeaderNames.StorePlatform, NetworkSupervisor.StorePlatform);
        set(HeaderNames.AppVersion, Device.Current.AppVersion);
        foreach (var (name, value) in NetworkSupervisor.AddHeaderKeyValues.Concat(headersList.SelectMany(map => map)).Concat(headers))
            set(name, value);
    }

    static string NewRequestId() => Guid.NewGuid().ToString("N");

    // The user agent is JSON, and a header carries nothing but ASCII.
    static string EscapeNonAscii(string json) =>
        Ascii.IsValid(json) ? json : string.Concat(json.Select(letter => char.IsAscii(letter) ? $"{letter}" : $"\\u{(int)letter:x4}"));
}
