namespace Thandry.Services.Assets;

/// <summary>Where a bundle lies in the cache.</summary>
public static class BundleAsset
{
    public static string ToLocalPath(string bundleName) => ContentNames.BundlePrefix + ContentNames.Shelved(bundleName);

    public static string ToDeviceDataPath(string bundleName) => DataFolder.PathOf(ToLocalPath(bundleName));
}
