using System.Collections.Concurrent;

namespace Korvane.Engine;

/// <summary>Named files that are read as assets. A name may be given in any case, and without its extension or the store's root.</summary>
public abstract class AssetStore
{
    readonly ConcurrentDictionary<string, Lazy<object>> loaded = new();
    readonly ILookup<string, string> namesByStem;
    readonly string root;

    /// <param name="root">What every name begins with, and what layouts leave out.</param>
    private protected AssetStore(string root, IReadOnlyList<string> names)
    {
        (this.root, Names) = (root, names);
        namesByStem = names.ToLookup(WithoutExtension);
    }

    /// <summary>In lower case, with their extensions.</summary>
    public IReadOnlyList<string> Names { get; }

    public bool Contains<T>(string name) => Resolve(name, typeof(T)) is not null;

    /// <summary>Null if there is none of this name and type. A file that cannot be read throws.</summary>
    public T? Load<T>(string name) where T : class => (T?)Load(name, typeof(T));

    /// <summary>Reads on another thread. The result is null if there is none of this name and type.</summary>
    public Job<T?> LoadAsync<T>(string name) where T : class => Job.Run(() => Decoded(Load<T>(name)));

    /// <summary>The names in a folder and below it, without root and extension.</summary>
    public IEnumerable<string> PathsIn(string folder) => Names
        .Where(name => name.StartsWith(root + folder, StringComparison.OrdinalIgnoreCase))
        .Select(name => WithoutExtension(name[root.Length..]));

    /// <summary>Decodes a picture on the loading thread, rather than in the frame that first draws it.</summary>
    internal static T Decoded<T>(T asset)
    {
        if (!Headless.DecodesOnDemand)
            _ = (asset as Sprite ?? (asset as PlaceArt)?.Picture)?.Image;
        return asset;
    }

    internal object? Load(string name, Type type)
    {
        if (Resolve(name, type) is not { } file)
            return null;
        if (type == typeof(byte[]))
            return Read(file);
        if (type == typeof(string))
            return System.Text.Encoding.UTF8.GetString(Read(file));

        var asset = LoadOnce(file);
        if (asset is LayoutEntry entry)
            asset = entry.Open(this);
        return type.IsInstanceOfType(asset) ? asset : null;
    }

    internal string? Resolve(string? name, Type type)
    {
        name = name?.ToLowerInvariant() ?? "";
        if (!name.StartsWith(root, StringComparison.Ordinal))
            name = root + name;
        return namesByStem[WithoutExtension(name)].Where(file => file == name).Concat(namesByStem[name])
            .FirstOrDefault(file => AssetFormats.CanRead(file, type));
    }

    private protected abstract byte[] Read(string name);

    object LoadOnce(string file)
    {
        var entry = loaded.GetOrAdd(file, key => new Lazy<object>(() => AssetFormats.Decode(key, Read(key))));
        try
        {
            return entry.Value;
        }
        catch
        {
            // It would fail in the same way for ever, even if the file was out of reach for a moment only.
            loaded.TryRemove(new(file, entry));
            throw;
        }
    }

    private protected void Forget(bool destroyLoaded)
    {
        if (destroyLoaded)
        {
            foreach (var asset in loaded.Values.Where(asset => asset.IsValueCreated))
                (asset.Value as IDisposable)?.Dispose();
        }
        loaded.Clear();
    }

    static string WithoutExtension(string name) => Path.ChangeExtension(name, null);
}
