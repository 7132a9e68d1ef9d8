/*
 * Turns a version's JSON document into the tables from which the Indexer answers. Load reads and
 * parses the file and Read builds every table before the document is disposed. Assets and scenes
 * refer to bundles by position, so the list of names is built first and ReadItems resolves against
 * it. A malformed entry throws, and Load then rejects the whole document rather than keep half of
 * it.
 */
using System.Text.Json;

namespace Thandry.Services.Assets;

/// <summary>One version of the content, as its document lists it. Never changed once read, so any thread may look.</summary>
sealed class Catalogue
{
    Catalogue() { }

    /// <param name="Bundles">The bundle that holds it, then those it depends on.</param>
    public sealed record Item(string[] Bundles, string Extension);

    /// <summary>
    /// Stands for having no catalogue. The Indexer compares by reference, so a loaded document that
    /// lists nothing still counts as a catalogue.
    /// </summary>
    public static Catalogue Empty { get; } = new();

    public string? Version { get; private init; }
    public OrderedDictionary<string, int> BundleSizes { get; private init; } = [];
    public OrderedDictionary<string, Item> Assets { get; private init; } = [];
    public OrderedDictionary<string, Item> Scenes { get; private init; } = [];

    /// <summary>Null if the document has no such list.</summary>
    public OrderedDictionary<string, FileEntry>? Raws { get; private init; }

    /// <inheritdoc cref="Raws"/>
    public OrderedDictionary<string, FileEntry>? Scrambles { get; private init; }

    /// <summary>Null if there is no such file. A document that cannot be used is deleted, so that it is fetched again.</summary>
    public static Catalogue? Load(string path)
    {
        if (SafeFile.ReadOrNull(path) is not { } bytes)
            return null;
        try
        {
            using var document = JsonDocument.Parse(bytes);
            return Read(document.RootElement);
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or KeyNotFoundException
            or FormatException or ArgumentException)
        {
            Log.Error($"{path} cant decode as json.", exception);
            File.Delete(path);
            return null;
        }
    }

    static Catalogue Read(JsonElement root)
    {
        var bundles = root.GetProperty("shelves").EnumerateArray().Select(FileName).ToList();
        // Sizes pair with names by position, and 0 means unknown: names a, b, c with sizes 5, -1
        // give 5, 0, 0.
        var sizes = Elements(root, "shelf_sizes")?.Select(size => Math.Max(size.GetInt32(), 0)).ToList() ?? [];
        return new()
        {
            Version = root.TryGetProperty("version", out var version) ? version.GetString() : null,
            BundleSizes = new(bundles.Select((name, number) => KeyValuePair.Create(name, sizes.ElementAtOrDefault(number)))),
            Assets = ReadItems(root.GetProperty("items"), bundles),
            Scenes = ReadItems(root.GetProperty("scenes"), bundles),
            Raws = ReadFiles(Elements(root, "raws")),
            Scrambles = ReadFiles(Elements(root, "scrambles")),
        };
    }

    static OrderedDictionary<string, Item> ReadItems(JsonElement items, List<string> bundles)
    {
        OrderedDictionary<string, Item> table = [];
        foreach (var member in items.EnumerateObject())
        {
            var item = member.Value;
            // The numbers are positions in the bundle list: b 2 with s [0] gives the bundles at 2
            // and 0, in that order. Without b, s is ignored and the item has no bundles. A
            // position out of range throws an ArgumentException, which Load catches.
            JsonElement[] numbers = item.TryGetProperty("b", out var own) ? [own, .. Elements(item, "s") ?? []] : [];
            var extension = item.TryGetProperty("x", out var text) ? text.GetString() : null;
            table.Add(member.Name, new(Array.ConvertAll(numbers, number => bundles[number.GetInt32()]), extension ?? ""));
        }
        return table;
    }

    /// <summary>
    /// Keyed by the path that callers ask for; a repeated or null path throws while the table is
    /// built.
    /// </summary>
    static OrderedDictionary<string, FileEntry>? ReadFiles(IEnumerable<JsonElement>? files) => files is null
        ? null
        : new(files
            .Select(file =>
                new FileEntry(FileName(file.GetProperty("n")), file.GetProperty("p").GetString()!, file.GetProperty("s").GetInt32()))
            .Select(entry => KeyValuePair.Create(entry.Path, entry)));

    static IEnumerable<JsonElement>? Elements(JsonElement parent, string name) =>
        parent.TryGetProperty(name, out var list) ? list.EnumerateArray() : null;

    /// <summary>
    /// These names become paths on the device, so one that could lead out of the cache fails the
    /// document.
    /// </summary>
    static string FileName(JsonElement element) => element.GetString() is { } name && ContentNames.IsSafe(name)
        ? name
        : throw new FormatException($"{element} is no plain file name.");
}
