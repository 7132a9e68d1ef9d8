namespace Pellox.Common;

public enum CacheLevel { None = 0, Weak = 1, Strong = 2, Permanent = 3 }

/// <summary>
/// Finds objects again by a key while something else keeps them alive. The level says only when the key of a dead one is forgotten:
/// after a while, at the next change of scene, or never.
/// </summary>
public sealed class EngineObjectsPool : Component
{
    const float RemoveCheckCycleTime = 10;
    const float RemoveDelayTimerLimit = 15;

    readonly Dictionary<string, (CacheLevel Level, EngineWeakReference<object> Reference)> cachedReferences = [];

    /// <summary>False if nothing was added. A key that is present stays as it is, even if its object has died.</summary>
    public bool Add<T>(string key, T? obj, CacheLevel cacheLevel = CacheLevel.Weak) where T : class =>
        cacheLevel != CacheLevel.None && obj.OrNull() is { } alive && cachedReferences.TryAdd(key, (cacheLevel, new(alive)));

    public T? Get<T>(string key) where T : class => cachedReferences.TryGetValue(key, out var entry) ? entry.Reference.Target as T : null;

    public void Clear() => cachedReferences.Clear();

    public void RemoveCache(bool isStrongRemove)
    {
        foreach (var (key, (level, reference)) in cachedReferences)
        {
            var isDue = isStrongRemove || (level == CacheLevel.Weak && reference.RemoveDelayTimer >= RemoveDelayTimerLimit);
            if (isDue && level != CacheLevel.Permanent && !reference.IsAlive)
                cachedReferences.Remove(key);
        }
    }

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        Scenes.SceneLoaded += OnSceneLoaded;
        Timers.Every(RemoveCheckCycleTime, () => RemoveCache(isStrongRemove: false)).AddTo(this);
    }

    protected override void OnUpdate()
    {
        foreach (var (_, reference) in cachedReferences.Values)
            reference.RemoveDelayTimer += reference.IsAlive ? 0 : Time.Delta;
    }

    protected override void OnDestroyed() => Scenes.SceneLoaded -= OnSceneLoaded;

    void OnSceneLoaded(Scene scene, SceneMode mode)
    {
        if (mode == SceneMode.Single)
            RemoveCache(isStrongRemove: true);
    }
}
