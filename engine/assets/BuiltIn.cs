namespace Korvane.Engine;

/// <summary>What ships with the app and is there before any download, by its original path: "Built-in/Icons/parcel".</summary>
public static class BuiltIn
{
    static FolderStore? store;

    /// <summary>Where the content builder leaves it, unless the host names another. Setting it reads the folder anew.</summary>
    public static string Folder
    {
        get => field ??= Path.GetFullPath("../../../content/built-in", AppContext.BaseDirectory);
        set => (field, store) = (value, null);
    }

    public static AssetStore Store => LazyInitializer.EnsureInitialized(ref store, () => new FolderStore(Folder));

    /// <inheritdoc cref="AssetStore.Load"/>
    public static T? Load<T>(string path) where T : class => Store.Load<T>(path);

    /// <inheritdoc cref="AssetStore.LoadAsync"/>
    public static Job<T?> LoadAsync<T>(string path) where T : class => Store.LoadAsync<T>(path);

    /// <summary>The file itself, for what is streamed rather than loaded; null if there is none.</summary>
    public static string? FileOf(string path) => Store.Resolve(path, typeof(byte[])) is { } name ? Path.Combine(Folder, name) : null;

    sealed class FolderStore(string folder) : AssetStore("", List(folder))
    {
        private protected override byte[] Read(string name) => SafeFile.Read(Path.Combine(folder, name));

        static List<string> List(string folder) => Directory.Exists(folder)
            ? [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/')).Order(StringComparer.Ordinal)]
            : [];
    }
}
