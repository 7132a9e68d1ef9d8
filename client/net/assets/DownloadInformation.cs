namespace Thandry.Services.Assets;

/// <summary>A file that may have to be downloaded. Two are equal when they name the same file of the cache.</summary>
/// <param name="OriginalPath">The bundle's name, or the file's path in the catalogue.</param>
/// <param name="ReferencePath">The path or pattern that was asked for.</param>
/// <param name="LocalPath">Below the data folder.</param>
/// <param name="DownloadPath">Below the content server's address.</param>
/// <param name="Size">0 when unknown.</param>
public sealed record DownloadInformation(
    string OriginalPath, string ReferencePath, string LocalPath, string DownloadPath, AssetType Type, long Size)
{
    /// <summary>Higher goes first.</summary>
    public int Priority { get; set; }

    public string DeviceDataPath => DataFolder.PathOf(LocalPath);

    /// <summary>A file of the wrong length counts as missing, so that it is fetched again.</summary>
    public bool IsPresent => new FileInfo(DeviceDataPath) is { Exists: true } file && (Size <= 0 || file.Length == Size);

    public bool Equals(DownloadInformation? other) => LocalPath == other?.LocalPath && Type == other.Type;

    public override int GetHashCode() => LocalPath.GetHashCode();

    internal static DownloadInformation OfBundle(string name, string reference = "") =>
        new(name, reference, BundleAsset.ToLocalPath(name), ContentNames.BundlePrefix + name, AssetType.Bundle,
            Indexer.GetBundleSize(name));

    internal static DownloadInformation OfRaw(FileEntry entry, string reference = "") =>
        new(entry.Path, reference, RawAsset.ToLocalPath(entry.Name), ContentNames.RawAssetPrefix + entry.Name, AssetType.RawAsset,
            entry.OriginalSize);

    internal static DownloadInformation OfScrambled(FileEntry entry, string reference = "")
    {
        var path = ContentNames.ScrambledAssetPrefix + entry.Name;
        return new(entry.Path, reference, path, path, AssetType.ScrambledAsset, entry.OriginalSize);
    }
}
