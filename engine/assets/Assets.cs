namespace Korvane.Engine;

/// <summary>Everything that can be loaded right now: the open bundles, then what is built in.</summary>
public static class Assets
{
    // Replaced, never changed: layouts are compiled on other threads.
    static volatile Bundle[] open = [];

    static Assets() => MainLoop.Resetting += () => open = [];

    internal static IEnumerable<AssetStore> Stores => open.Append(BuiltIn.Store);

    /// <inheritdoc cref="AssetStore.Load"/>
    public static T? Load<T>(string path) where T : class => (T?)Load(path, typeof(T));

    /// <summary>Gives back the pictures that nothing refers to any more. Cheap enough to call whenever a screen closes.</summary>
    public static void UnloadUnused() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);

    internal static object? Load(string path, Type type) =>
        Stores.Select(store => store.Load(path, type)).FirstOrDefault(asset => asset is not null);

    internal static Job<Node> BuildScene(string name) =>
        Job.Run(() => Load<Template>(name.Trim()) ?? throw new FileNotFoundException($"There is no scene {name}."))
            .Then(template => template.Build());

    internal static void Add(Bundle bundle) => open = [bundle, .. open];

    internal static void Remove(Bundle bundle) => open = Array.FindAll(open, other => other != bundle);
}
