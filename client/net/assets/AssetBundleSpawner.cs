namespace Thandry.Services.Assets;

/// <summary>
/// From a path to a loaded asset, a new object or a scene that is ready to load, downloading what is missing. What the catalogue
/// does not list comes from the built-in assets. A load that fails is logged, ends as an error and calls back with null.
/// </summary>
public static class AssetBundleSpawner
{
    const int Tries = 2;

    public static IEnumerable<string> OpenBundleNames => AssetBundleCache.OpenNames;

    /// <param name="assetPath">With or without "DlcAssets/" and extension.</param>
    public static Operation<T> LoadAsync<T>(string assetPath, Action<T?>? done = null) where T : class =>
        RoutineRunner.Run(LoadTask<T>(Required(assetPath, nameof(assetPath))), done);

    /// <summary>After it, <see cref="Scenes.Load"/> finds the scene until the result is disposed.</summary>
    public static Operation<SceneDependentBundle> PrepareSceneAsync(string sceneName, Action<SceneDependentBundle?>? done = null) =>
        RoutineRunner.Run(PrepareSceneTask(Required(sceneName, nameof(sceneName))), done);

    /// <summary>
    /// Nothing is made, and nobody is called, if the parent or its scene has gone meanwhile or <paramref name="can"/> says no.
    /// </summary>
    public static Operation<Node> SpawnAsync(string templatePath, Node? parent = null, Action<Node>? done = null, Func<bool>? can = null) =>
        RoutineRunner.Run<Node>(SpawnTask(Required(templatePath, nameof(templatePath)), parent, done, can));

    /// <summary>Fetches the bundles without opening them, and gives the names of those that are still missing.</summary>
    public static Operation<List<string>> DownloadDependencies(string assetPath, bool isScene) =>
        RoutineRunner.Run<List<string>>(DownloadDependenciesTask(assetPath, isScene));

    public static bool ExistsBundleFile(string bundleName) => DownloadInformation.OfBundle(bundleName).IsPresent;

    /// <summary>Bundles that nobody uses go in the next frame.</summary>
    public static void ClearBundleCache() => AssetBundleCache.HurryIdle();

    /// <summary>Unloads every bundle, used or not.</summary>
    public static void ForceClearBundleCacheImmediate(bool freeLoaded) => AssetBundleCache.UnloadAll(freeLoaded);

    static string Required(string path, string name) => string.IsNullOrEmpty(path) ? throw new ArgumentException($"{name} is null") : path;

    static IEnumerator LoadTask<T>(string path) where T : class
    {
        if (!BuiltIn.Store.Contains<T>(path))
            yield return Indexer.Ready();
        var listed = Indexer.Contains(path) ? path : Path.ChangeExtension(path, null);
        var opening = Open(Indexer.GetDependencies(listed));
        yield return opening;
        using var held = opening.Result;
        if (held is null)
            yield break;

        var loading = held.Caches is [var own, ..]
            ? own.Request.Result!.LoadAsync<T>(Indexer.Normalized(listed, isScene: false))
            : BuiltIn.LoadAsync<T>(path);
        yield return loading;
        if (loading.Result is { } asset)
            yield return asset;
        else
            Log.Error($"load failed: {path}", loading.Error);
    }

    static IEnumerator PrepareSceneTask(string sceneName)
    {
        // A file name cannot end in the blank that one view's name has.
        sceneName = sceneName.Trim();
        if (!BuiltIn.Store.Contains<Template>(sceneName))
            yield return Indexer.Ready();
        var opening = Open(Indexer.GetDependencies(sceneName, isScene: true));
        yield return opening;
        if (opening.Result is { } held)
            yield return held;
    }

    static IEnumerator SpawnTask(string path, Node? parent, Action<Node>? done, Func<bool>? can)
    {
        var scene = Scenes.Active;
        var loading = LoadAsync<Template>(path);
        yield return loading;
        var hasLostItsPlace = parent is null ? Scenes.Active != scene : parent.IsDestroyed;
        if (loading.Result is not { } template || can?.Invoke() == false || hasLostItsPlace)
            yield break;
        var spawned = template.Instantiate(parent);
        done?.Invoke(spawned);
        yield return spawned;
    }

    static IEnumerator DownloadDependenciesTask(string path, bool isScene)
    {
        yield return Indexer.Ready();
        if (!Indexer.Contains(path, isScene))
        {
            Log.Info($"does not contain {path}");
            yield break;
        }
        var names = Indexer.GetDependencies(path, isScene);
        yield return Indexer.Download(names, AssetType.Bundle);
        yield return names.Where(name => !ExistsBundleFile(name)).ToList();
    }

    static Operation<SceneDependentBundle> Open(IReadOnlyList<string> names) => RoutineRunner.Run<SceneDependentBundle>(OpenTask(names));

    // A bundle that does not open has been deleted by its cache, so the second try fetches it again.
    static IEnumerator OpenTask(IReadOnlyList<string> names)
    {
        for (var attempt = 0; attempt < Tries; attempt++)
        {
            var download = Indexer.Download(names, AssetType.Bundle);
            yield return download;
            if (download.IsError)
                break;
            var held = new SceneDependentBundle([.. names.Select(AssetBundleCache.Take)]);
            foreach (var cache in held.Caches)
                yield return cache.Request;
            if (!held.Caches.Any(cache => cache.Request.IsError))
            {
                yield return held;
                yield break;
            }
            held.Dispose();
        }
        Log.Error($"download error\n{string.Join(',', names)}");
    }
}
