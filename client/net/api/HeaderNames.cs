/*
 * Keeps one spelling for each header, so that CustomHeaders, which writes them,
 * WebInternalResponse, which looks up the sent request id, and WebInternalOrder, which reads the
 * game time from the answer, use the same names.
 */
namespace Thandry.Services.Network;

/// <summary>The headers that client and game server agree on.</summary>
public static class HeaderNames
{
    public const string Authorization = "Authorization";
    public const string UserAgent = "X-THANDRY-USER-AGENT";
    public const string RequestId = "X-THANDRY-REQUEST-ID";
    public const string DeviceOs = "X-THANDRY-DEVICE-OS";
    public const string StorePlatform = "X-THANDRY-STORE-PLATFORM";
    public const string AppVersion = "X-THANDRY-APP-VER";
    public const string WorldId = "X-THANDRY-WORLDID";
    public const string DlcVersion = "X-THANDRY-DLC-VER";
    public const string GameTime = "x-thandry-gametime";
}
