using System.Security.Cryptography;
using System.Text;

namespace Thandry.Services.Network;

/// <summary>What the client and its servers must agree on. The keys for other servers come from the environment.</summary>
public static class WireSettings
{
    public const string DeviceOs = "android";
    public const string ContentTarget = "android-ja";
    public const string AuthorizationScheme = "das";

    /// <summary>"direct" sells by card, outside any store.</summary>
    public static string StorePlatform => Variable("KORVANE_STORE_PLATFORM") ?? "googleplay";

    /// <summary>What the stand-in store signs its receipts with.</summary>
    public static byte[] StoreKey { get; } = Key("KORVANE_STORE_KEY");

    /// <summary>Goes into the key of every enciphered answer.</summary>
    public static byte[] ResponseKeySeed { get; } = Key("KORVANE_RESPONSE_SEED");

    /// <summary>The key of scrambled content files.</summary>
    public static byte[] ContentKey { get; } = Key("KORVANE_CONTENT_KEY")[..16];

    /// <summary>The routes of device authentication and account linking, whose bodies hold credentials.</summary>
    public static bool IsDeviceRoute(string path) => path.StartsWith("/das", StringComparison.Ordinal);

    static string? Variable(string name) => System.Environment.GetEnvironmentVariable(name) is { Length: > 0 } value ? value : null;

    // The local services and their content keep nothing secret from the player, so their keys are merely derived from the names.
    static byte[] Key(string variable) => Variable(variable) is { } base64
        ? Convert.FromBase64String(base64)
        : SHA256.HashData(Encoding.ASCII.GetBytes(variable));
}
