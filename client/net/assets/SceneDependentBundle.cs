namespace Thandry.Services.Assets;

/// <summary>Keeps the bundles of a scene open until it is disposed, which its owner does once the scene has loaded.</summary>
public sealed class SceneDependentBundle : IDisposable
{
    internal SceneDependentBundle(AssetBundleCache[] caches) => Caches = caches;

    /// <summary>The own bundle first; empty for what ships with the app.</summary>
    internal AssetBundleCache[] Caches { get; private set; }

    public void Dispose()
    {
        foreach (var cache in Caches)
            cache.Release();
        Caches = [];
    }
}
