/*
 * Works out which files a path needs and starts their downloads. The asset type picks the table of
 * the catalogue, the matches become DownloadInformation, and Missing drops repeats and files
 * already present. Download passes the remainder to Downloader, which groups them under one object
 * to wait for.
 */
namespace Thandry.Services.Assets;

public static partial class Indexer
{
    /// <summary>What must be downloaded for a path, or a pattern ending in "*", to be present.</summary>
    public static DownloadInformation[] GetDownloadInfoList(string path, AssetType type) => type switch
    {
        AssetType.None => [new(path, path, path, path, type, 0)],
        AssetType.AssetInBundle or AssetType.SceneInBundle => Missing(BundlesOf(path, type == AssetType.SceneInBundle)),
        AssetType.Bundle when path.Contains('*') => throw new ArgumentException($"{path} contains *"),
        AssetType.Bundle => Missing([DownloadInformation.OfBundle(path, path)]),
        AssetType.RawAsset => Missing(Filter(path, catalogue.Raws).Select(entry => DownloadInformation.OfRaw(entry, path))),
        AssetType.ScrambledAsset =>
            Missing(Filter(path, catalogue.Scrambles).Select(entry => DownloadInformation.OfScrambled(entry, path))),
        _ => throw new ArgumentException("invalid type"),
    };

    /// <summary>Everything that the catalogue lists and the device lacks.</summary>
    public static DownloadInformation[] GetNotExistDownloadInfoList() => Missing([
        .. catalogue.BundleSizes.Keys.Select(name => DownloadInformation.OfBundle(name)),
        .. GetRawAssetEntries("").Select(entry => DownloadInformation.OfRaw(entry)),
        .. GetScrambledAssetEntries("").Select(entry => DownloadInformation.OfScrambled(entry)),
    ]);

    public static List<string> GetNotExistBundleNames() =>
        [.. catalogue.BundleSizes.Keys.Where(name => !DownloadInformation.OfBundle(name).IsPresent)];

    /// <summary>Every bundle that the assets of a path need, present or not.</summary>
    public static IEnumerable<DownloadInformation> GetBundleDownloadInformation(string path) => BundlesOf(path, isScene: false);

    /// <summary>Removes what has arrived meanwhile.</summary>
    public static void UpdateDownloadInfoList(List<DownloadInformation> list) => list.RemoveAll(file => file.IsPresent);

    /// <summary>
    /// Does not look whether the file is present; the lists built by Missing have done so. A
    /// transfer already under way for the same local path is shared.
    /// </summary>
    public static Downloader Download(DownloadInformation file) =>
        Downloader.Create(BaseURL, file.LocalPath, file.DownloadPath, (int)file.Size, file.Priority);

    public static Downloader Download(string path, AssetType type) => Download([path], type);

    /// <summary>
    /// Distinct is needed again because two paths may share a bundle. If nothing is missing, or no
    /// path is listed, the group is empty and is done at once without error.
    /// </summary>
    public static Downloader Download(IEnumerable<string> paths, AssetType type) =>
        Downloader.Create(paths.SelectMany(path => GetDownloadInfoList(path, type)).Distinct().Select(Download));

    /// <summary>
    /// Assets in one bundle yield it repeatedly; callers that need it once go through Missing.
    /// </summary>
    static IEnumerable<DownloadInformation> BundlesOf(string path, bool isScene) =>
        Filter(path, Items(isScene)).SelectMany(item => item.Bundles).Select(name => DownloadInformation.OfBundle(name, path));

    /// <summary>
    /// Distinct comes first so that each file is looked up on disk once. The array is a snapshot
    /// and does not follow later arrivals.
    /// </summary>
    static DownloadInformation[] Missing(IEnumerable<DownloadInformation> files) => [.. files.Distinct().Where(file => !file.IsPresent)];
}
