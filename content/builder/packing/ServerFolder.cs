using System.Collections.Concurrent;
using System.Text;
using System.Text.Json.Nodes;
using Korvane.Engine;
using Thandry.Services.Assets;

namespace Korvane.Content;

/// <summary>
/// What the content server delivers. Every file has its key in its name, so one that exists is up to date and clients fetch only what
/// changed. The catalogue's version is made of those names.
/// </summary>
sealed class ServerFolder(string folder, Work work)
{
    const string BundleRoot = $"Assets/App/Resources/{ContentNames.AssetBundleSourceName}/";
    const int KeyLength = 12;

    /// <returns>The content version.</returns>
    public string Write(ContentSet content)
    {
        var bundles = content[Delivery.Bundled].GroupBy(item => item.Bundle).Select(items => BundleOf(items.Key, [.. items])).ToList();
        var raws = content[Delivery.Raw].ConvertAll(item => FileOf(ContentNames.RawAssetPrefix, item));
        var scrambles = content[Delivery.Scrambled].ConvertAll(item => FileOf(ContentNames.ScrambledAssetPrefix, item));

        List<Delivered> all = [.. bundles, .. raws, .. scrambles];
        MakeMissing(all.FindAll(file => !File.Exists(file.Path)));
        foreach (var files in (List<Delivered>[])[bundles, raws, scrambles])
            files.RemoveAll(file => !File.Exists(file.Path));

        var catalogue = Catalogue(bundles, raws, scrambles);
        var version = Product.Hash([catalogue.ToJsonString()])[..KeyLength];
        catalogue.Insert(0, "version", version);
        var index = Path.Combine(folder, ContentNames.IndexPrefix, version);
        if (!File.Exists(index))
            work.Write(index, Encoding.UTF8.GetBytes(catalogue.ToJsonString()));
        Work.DeleteOthers(Path.Combine(folder, ContentNames.BaseDirectory), all.Select(file => file.Path).Append(index));
        return version;
    }

    // The work is shared out by item, not by file, or one bundle of paintings would keep one core busy and the others idle.
    void MakeMissing(List<Delivered> missing)
    {
        var made = new ConcurrentDictionary<ContentItem, byte[]>();
        work.ForEach([.. missing.SelectMany(file => file.Items)], item => item.Path, item => made[item] = item.Product.Make());
        work.ForEach(missing.FindAll(file => file.Items.TrueForAll(made.ContainsKey)), file => file.Name, file => work.Write(
            file.Path,
            file.Items[0].Delivery == Delivery.Bundled
                ? BundleFile.Write(BundleRoot, file.Items.Select(item => (item.Path, made[item])))
                : made[file.Items[0]]));
    }

    Delivered BundleOf(string name, List<ContentItem> items)
    {
        var key = Product.Hash(items.SelectMany(item => (string[])[item.Path, item.Product.Key]));
        return new Delivered(Path.Combine(folder, ContentNames.BundlePrefix, FlatName(name, key)), items);
    }

    Delivered FileOf(string prefix, ContentItem item) =>
        new(Path.Combine(folder, prefix, FlatName(item.Stem, item.Product.Key) + Path.GetExtension(item.Path)), [item]);

    static string FlatName(string path, string key) => string.Join('_', path.Split('/', StringSplitOptions.RemoveEmptyEntries)
        .Select(step => string.Concat(step.Select(letter => char.IsAsciiLetterOrDigit(letter) ? char.ToLowerInvariant(letter) : '-')))
        .Append(key[..KeyLength]));

    static JsonObject Catalogue(List<Delivered> bundles, List<Delivered> raws, List<Delivered> scrambles)
    {
        var placed = bundles.SelectMany((bundle, number) => bundle.Items.Select(item => (Item: item, Bundle: number))).ToList();
        var byStem = placed.ToLookup(entry => entry.Item.Stem, StringComparer.OrdinalIgnoreCase);
        var (items, scenes) = (new JsonObject(), new JsonObject());
        foreach (var (item, bundle) in placed)
        {
            List<(ContentItem Item, int Bundle)> needed = [(item, bundle)];
            for (var i = 0; i < needed.Count; i++)
                needed.AddRange([.. needed[i].Item.Uses.SelectMany(path => byStem[path]).Except(needed)]);
            (item.IsScene ? scenes : items)[item.Stem] = new JsonObject
            {
                ["b"] = bundle,
                ["s"] = new JsonArray([.. needed.Select(entry => entry.Bundle).Except([bundle]).Select(number => (JsonNode)number)]),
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
        public string Name => System.IO.Path.GetFileName(Path);
        public long Size => new FileInfo(Path).Length;
    }
}
