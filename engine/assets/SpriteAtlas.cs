using System.Collections.Concurrent;

namespace Korvane.Engine;

/// <summary>Small pictures that are delivered together and asked for by name. Each is decoded at its first use.</summary>
public sealed class SpriteAtlas
{
    readonly ConcurrentDictionary<string, Sprite> sprites = new();
    readonly HashSet<string> names;
    readonly BundleFile file;

    internal SpriteAtlas(string name, byte[] bytes)
    {
        (Name, file) = (name, new BundleFile(bytes));
        names = new HashSet<string>(file.Names, StringComparer.OrdinalIgnoreCase);
    }

    public string Name { get; }
    public IReadOnlyCollection<string> Names => names;

    /// <param name="pictures">Names without extension, and what <see cref="PictureFile.Write"/> made.</param>
    public static byte[] Write(IEnumerable<(string Name, byte[] Bytes)> pictures) => BundleFile.Write("", pictures);

    public Sprite? GetSprite(string name) =>
        names.TryGetValue(name, out var stored) ? sprites.GetOrAdd(stored, key => PictureFile.Read(name, file[key])) : null;
}
