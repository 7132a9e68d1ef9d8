/*
 * Take gives callers of one name the same entry and counts them, and Release counts them down.
 * Sweep runs frame by frame while there are entries, adds up the idle time of the unused ones and
 * unloads them. Each Take starts that routine again if it has ended.
 */
namespace Thandry.Services.Assets;

/// <summary>An open bundle, shared by the loads that need it and unloaded once nobody has for ten seconds. Fonts stay.</summary>
sealed class AssetBundleCache
{
    const float RemovalSeconds = 10;

    static readonly List<AssetBundleCache> Caches = [];
    static Routine sweep = Routine.Ended;

    int usingCount;
    float idleSeconds;

    static AssetBundleCache() => MainLoop.Resetting += Caches.Clear;

    AssetBundleCache(string name)
    {
        Name = name;
        var path = BundleAsset.ToDeviceDataPath(name);
        Request = Bundle.OpenAsync(path);
        Request.WhenDone(() =>
        {
            if (!Request.IsError)
                return;
            Log.Warning($"The bundle {name} cannot be opened and will be fetched again: {Request.Error!.Message}");
            // With the entry and its file gone, the next Take opens the bundle anew; holders of
            // this entry still release this one.
            Caches.Remove(this);
            Indexer.ClearDownloadFileCache(path);
        });
    }

    public static IEnumerable<string> OpenNames => Caches.Select(cache => cache.Name);

    public string Name { get; }
    public Job<Bundle> Request { get; }

    /// <summary>
    /// A bundle still being opened is not idle, even if its users have gone.
    /// </summary>
    bool IsIdle => usingCount < 1 && Request.IsDone && !Name.StartsWith("fonts_", StringComparison.Ordinal);

    /// <summary>Every take needs its <see cref="Release"/>.</summary>
    public static AssetBundleCache Take(string name)
    {
        var cache = Caches.Find(open => open.Name == name);
        if (cache is null)
            Caches.Add(cache = new(name));
        cache.usingCount++;
        cache.idleSeconds = 0;
        if (!sweep.IsRunning)
            sweep = RoutineRunner.Run(Sweep());
        return cache;
    }

    /// <summary>
    /// Adds the full ten seconds, so the next frame's time takes an idle bundle over the limit,
    /// unless a Take sets it back to zero first.
    /// </summary>
    public static void HurryIdle()
    {
        foreach (var cache in Caches.Where(cache => cache.IsIdle))
            cache.idleSeconds += RemovalSeconds;
    }

    public static void UnloadAll(bool freeLoaded)
    {
        foreach (var cache in Caches)
        {
            Log.Info($"Unload immediate:{cache.Name}");
            // A bundle still being opened is unloaded as soon as that ends.
            cache.Request.WhenDone(() => cache.Request.Result?.Unload(freeLoaded));
        }
        Caches.Clear();
    }

    public void Release() => usingCount--;

    static IEnumerator Sweep()
    {
        while (Caches.Count > 0)
        {
            yield return null;
            // Runs backwards, since RemoveAt shifts only the entries already visited.
            for (var i = Caches.Count - 1; i >= 0; i--)
            {
                var cache = Caches[i];
                // Time is added only while the bundle is idle.
                if (!cache.IsIdle || (cache.idleSeconds += Time.Delta) <= RemovalSeconds)
                    continue;
                cache.Request.Result?.Unload(destroyLoaded: false);
                Caches.RemoveAt(i);
            }
        }
    }
}
