namespace Thandry.Services.Assets;

public static partial class Indexer
{
    const string SourcePrefix = ContentNames.AssetBundleSourceName + "/";

    public static IReadOnlyList<string> GetAllAssetNames => catalogue.Assets.Keys;
    public static IReadOnlyList<string> GetAllSceneNames => catalogue.Scenes.Keys;

    /// <summary>The key under which the catalogue lists an asset or a scene.</summary>
    public static string Normalized(string path, bool isScene) => isScene
        ? Path.GetFileNameWithoutExtension(path)
        : path.StartsWith(SourcePrefix, StringComparison.Ordinal) ? path[SourcePrefix.Length..] : path;

    public static bool Contains(string path, bool isScene = false) => Items(isScene).ContainsKey(Normalized(path, isScene));

    /// <summary>The bundle that holds it, then those it depends on.</summary>
    public static IReadOnlyList<string> GetDependencies(string path, bool isScene = false) =>
        Items(isScene).GetValueOrDefault(Normalized(path, isScene))?.Bundles ?? [];

    public static IEnumerable<string> GetAssets(string extension) =>
        catalogue.Assets.Where(asset => asset.Value.Extension == extension).Select(asset => asset.Key);

    /// <summary>The name of the bundle that holds the asset.</summary>
    public static string? GetAssetName(string path) => catalogue.Assets.GetValueOrDefault(path)?.Bundles.FirstOrDefault();

    /// <summary>The size of the bundle that holds it; -1 without a catalogue.</summary>
    public static int GetAssetSize(string path) => SizeOf(catalogue.Assets.GetValueOrDefault(path));

    /// <inheritdoc cref="GetAssetSize"/>
    public static int GetSceneSize(string sceneName) => SizeOf(catalogue.Scenes.GetValueOrDefault(sceneName));

    public static int GetBundleSize(string bundleName) => catalogue.BundleSizes.GetValueOrDefault(bundleName);

    public static FileEntry? GetRawAssetEntry(string path) => catalogue.Raws?.GetValueOrDefault(path);

    public static FileEntry? GetScrambledAssetEntry(string path) => catalogue.Scrambles?.GetValueOrDefault(path);

    public static FileEntry[] GetRawAssetEntries(string? prefix) => [.. Filter(prefix + "*", catalogue.Raws)];

    public static FileEntry[] GetScrambledAssetEntries(string? prefix) => [.. Filter(prefix + "*", catalogue.Scrambles)];

    /// <summary>The entry of that path or, if it ends in "*", all that begin so.</summary>
    static IEnumerable<T> Filter<T>(string path, OrderedDictionary<string, T>? table)
    {
        if (table is null)
            return [];
        if (!path.EndsWith('*'))
            return table.TryGetValue(path, out var entry) ? [entry] : [];
        var stem = path[..^1];
        return table.Where(pair => pair.Key.AsSpan().CommonPrefixLength(stem) == Math.Min(pair.Key.Length, stem.Length))
            .Select(pair => pair.Value);
    }

    static OrderedDictionary<string, Catalogue.Item> Items(bool isScene) => isScene ? catalogue.Scenes : catalogue.Assets;

    static int SizeOf(Catalogue.Item? item) => catalogue == Catalogue.Empty ? -1 : item?.Bundles is [var own, ..] ? GetBundleSize(own) : 0;
}
