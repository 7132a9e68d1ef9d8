namespace Thandry.Services.Assets;

/// <summary>The names that content builder, content server and cache agree on.</summary>
public static class ContentNames
{
    public const string AssetBundleSourceName = "DlcAssets";
    public const string ShelvesDirectory = "bundles";
    public const string IndexDirectory = "indexes";
    public const string RawsDirectory = "raws";
    public const string ScramblesDirectory = "scrambles";
    public const string CurrentIndexFile = "current";

    /// <summary>The content root, below the server's address as below the data folder.</summary>
    public const string BaseDirectory = $"{AssetBundleSourceName}/{WireSettings.ContentTarget}";

    public const string IndexPrefix = $"{BaseDirectory}/{IndexDirectory}/";
    public const string BundlePrefix = $"{BaseDirectory}/{ShelvesDirectory}/";
    public const string RawAssetPrefix = $"{BaseDirectory}/{RawsDirectory}/";
    public const string ScrambledAssetPrefix = $"{BaseDirectory}/{ScramblesDirectory}/";

    /// <summary>On the device a file named a_b_c lies in the folder a/b, so that no folder grows too large.</summary>
    internal static string Shelved(string name) => name.Split('_', 3) is [var first, var second, _] ? $"{first}/{second}/{name}" : name;

    /// <summary>Whether a name from a catalogue stays inside the cache, shelved or not.</summary>
    internal static bool IsSafe(string name) => SafeFile.IsPlainName(name) && Shelved(name).Split('/').All(SafeFile.IsPlainName);
}
