/*
 * Lays out bundled, raw and scrambled items as files under one folder, with a JSON index that
 * tells where each is found. The constructor fixes the path of each file from the keys of its
 * products, before anything is made. FindMissing then hands out pieces for the files that don't
 * exist, and these bring their bytes to Add, where a bundle waits for its last part. Finish has to
 * come after they have run, since it lists what is on disk and deletes the rest.
 */
using System.Text;
using System.Text.Json.Nodes;
using Korvane.Engine;
using Thandry.Services.Assets;

namespace Korvane.Content;

/// <summary>
/// What the content server delivers. Every file has its key in its name, so one that exists is up to date and clients fetch only what
/// changed. The catalogue's version is made of those names.
/// </summary>
sealed class ServerFolder
{
    const string BundleRoot = $"Assets/App/Resources/{ContentNames.AssetBundleSourceName}/";
    const int KeyLength = 12;

    readonly string folder;
    readonly Work work;
    readonly List<Delivered> bundles, raws, scrambles;

    public ServerFolder(string folder, ContentSet content, Work work)
    {
        (this.folder, this.work) = (folder, work);
        // Bundles stand in the order in which their first items come, and the catalogue refers to
        // them by that position.
        bundles = [.. content[Delivery.Bundled].GroupBy(item => item.Bundle).Select(items => BundleOf(items.Key, [.. items]))];
        raws = content[Delivery.Raw].ConvertAll(item => FileOf(ContentNames.RawAssetPrefix, item));
        scrambles = content[Delivery.Scrambled].ConvertAll(item => FileOf(ContentNames.ScrambledAssetPrefix, item));
    }

    IEnumerable<Delivered> All => [.. bundles, .. raws, .. scrambles];

    /// <summary>The work goes by item, not by file, or one bundle of paintings would keep one core busy and the others idle.</summary>
    public IEnumerable<WorkPiece> FindMissing() =>
        from file in All
        where !File.Exists(file.Path)
        from item in file.Items
        select WorkPiece.Of(item, isFirst: false, bytes => Add(file, item, bytes));

    /// <returns>The content version.</returns>
    public string Finish()
    {
        // A file with a failed piece is not on disk. It has to go before the catalogue is made,
        // which reads sizes from the disk and numbers the bundles by their place in the list.
        foreach (var files in (List<Delivered>[])[bundles, raws, scrambles])
            files.RemoveAll(file => !File.Exists(file.Path));

        var catalogue = Catalogue(bundles, raws, scrambles);
        // Hashed before the version is inserted, as it can't contain itself. An index that exists
        // under this name needs no rewriting.
        var version = Product.Hash([catalogue.ToJsonString()])[..KeyLength];
        catalogue.Insert(0, "version", version);
        var index = Path.Combine(folder, ContentNames.IndexPrefix, version);
        if (!File.Exists(index))
            work.Write(index, Encoding.UTF8.GetBytes(catalogue.ToJsonString()));
        Work.DeleteOthers(Path.Combine(folder, ContentNames.BaseDirectory), All.Select(file => file.Path).Append(index));
        return version;
    }

    // Written with its last item, so that no more than the unfinished ones are kept in memory.
    void Add(Delivered file, ContentItem item, byte[] bytes)
    {
        // With three items, the first two callers store their bytes and return; the third finds 3
        // of 3 and goes on alone, so the writing needs no lock. If a piece fails, the count stays
        // short and no file appears.
        lock (file.Made)
        {
            file.Made[item] = bytes;
            if (file.Made.Count < file.Items.Count)
                return;
        }
        work.Write(
            file.Path,
            item.Delivery == Delivery.Bundled
                ? BundleFile.Write(BundleRoot, file.Items.Select(part => (part.Path, file.Made[part])))
                : bytes);
        file.Made.Clear();
    }

    Delivered BundleOf(string name, List<ContentItem> items)
    {
        // Paths count as well as products, so renaming an item gives its bundle a new name too.
        var key = Product.Hash(items.SelectMany(item => (string[])[item.Path, item.Product.Key]));
        return new Delivered(Path.Combine(folder, ContentNames.BundlePrefix, FlatName(name, key)), items);
    }

    Delivered FileOf(string prefix, ContentItem item) =>
        new(Path.Combine(folder, prefix, FlatName(item.Stem, item.Product.Key) + Path.GetExtension(item.Path)), [item]);

    /// <summary>
    /// "Textures/Big Cat" with a key that starts with 0123456789ab becomes
    /// "textures_big-cat_0123456789ab". A key shorter than KeyLength would throw.
    /// </summary>
    static string FlatName(string path, string key) => string.Join('_', path.Split('/', StringSplitOptions.RemoveEmptyEntries)
        .Select(step => string.Concat(step.Select(letter => char.IsAsciiLetterOrDigit(letter) ? char.ToLowerInvariant(letter) : '-')))
        .Append(key[..KeyLength]));

    static JsonObject Catalogue(List<Delivered> bundles, List<Delivered> raws, List<Delivered> scrambles)
    {
        var placed = bundles.SelectMany((bundle, number) => bundle.Items.Select(item => (item, number))).ToDictionary();
        var byStem = placed.Keys.ToLookup(item => item.Stem, StringComparer.OrdinalIgnoreCase);
        var (items, scenes) = (new JsonObject(), new JsonObject());
        foreach (var (item, bundle) in placed)
        {
            // If an item in bundle 2 needs others in 0, 2 and 0, "s" becomes [0]: Except drops its
            // own bundle and the repeats.
            var needed = ContentItem.FindNeeded([item], byStem);
            (item.IsScene ? scenes : items)[item.Stem] = new JsonObject
            {
                ["b"] = bundle,
                ["s"] = new JsonArray([.. needed.Select(other => placed[other]).Except([bundle]).Select(number => (JsonNode)number)]),
                ["x"] = Path.GetExtension(item.Path),
            };
        }
        return new JsonObject
        {
            ["shelves"] = new JsonArray([.. bundles.Select(bundle => (JsonNode)bundle.Name)]),
            ["shelf_sizes"] = new JsonArray([.. bundles.Select(bundle => (JsonNode)bundle.Size)]),
            ["items"] = items,
            ["scenes"] = scenes,
            ["raws"] = Entries(raws),
            ["scrambles"] = Entries(scrambles),
        };
    }

    static JsonArray Entries(List<Delivered> files) =>
        [.. files.Select(file => new JsonObject { ["n"] = file.Name, ["p"] = file.Items[0].Path, ["s"] = file.Size })];

    sealed record Delivered(string Path, List<ContentItem> Items)
    {
        public Dictionary<ContentItem, byte[]> Made { get; } = [];
        public string Name => System.IO.Path.GetFileName(Path);
        public long Size => new FileInfo(Path).Length;
    }
}
