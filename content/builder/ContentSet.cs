using System.Collections.Concurrent;
using Korvane.Engine;
using Thandry.Services.Assets;
using Thandry.Services.Network;

namespace Korvane.Content;

/// <summary>All that the steps have declared. Paths carry their extension; <see cref="AssetFormats"/> says which mean what.</summary>
public sealed class ContentSet
{
    readonly ConcurrentDictionary<(Delivery, string), ContentItem> items = new();
    readonly Work work;

    internal ContentSet(Work work, DateOnly today) => (this.work, Today) = (work, today);

    /// <summary>The server's game day.</summary>
    public DateOnly Today { get; }

    /// <summary>Ships with the app: "Built-in/Icons/parcel.sprite".</summary>
    public void AddBuiltIn(string path, Product product) => Add(new ContentItem(Delivery.BuiltIn, path, product));

    /// <summary>Delivered in a bundle, by its path below "DlcAssets/".</summary>
    /// <param name="bundle">What is downloaded together. By default that is a folder; a large asset gives its own path.</param>
    /// <param name="uses">The paths, without extension, of assets that must be at hand when it loads. Others are ignored.</param>
    public void AddAsset(string path, Product product, string? bundle = null, IEnumerable<string>? uses = null) =>
        Add(new ContentItem(Delivery.Bundled, path, product)
        {
            Bundle = bundle ?? path[..Math.Max(path.LastIndexOf('/'), 0)],
            Uses = [.. uses ?? []],
        });

    /// <summary>Delivered as it is: sound banks, movies.</summary>
    public void AddRaw(string path, Product product) => Add(new ContentItem(Delivery.Raw, path, product));

    /// <summary>Delivered enciphered; the product is the plain content.</summary>
    public void AddScrambled(string path, Product product) => Add(new ContentItem(
        Delivery.Scrambled, path, product.Then(Product.Hash(WireSettings.ContentKey), bytes => new Cryption().Encrypt(bytes))));

    internal void Add(ContentItem item)
    {
        if (!items.TryAdd((item.Delivery, item.Path.ToLowerInvariant()), item))
            work.Complain(item.Path, "it is declared twice");
    }

    internal List<ContentItem> this[Delivery delivery] =>
        [.. items.Values.Where(item => item.Delivery == delivery).OrderBy(item => item.Path, StringComparer.Ordinal)];
}

enum Delivery { BuiltIn, Bundled, Raw, Scrambled }

sealed record ContentItem(Delivery Delivery, string Path, Product Product)
{
    public string Bundle { get; init; } = "";
    public string[] Uses { get; init; } = [];
    public bool IsScene { get; init; }
    public string Stem => System.IO.Path.ChangeExtension(Path, null);

    /// <summary>These, and whatever must be at hand when they load.</summary>
    public static List<ContentItem> FindNeeded(IEnumerable<ContentItem> items, ILookup<string, ContentItem> byStem)
    {
        List<ContentItem> needed = [.. items];
        for (var i = 0; i < needed.Count; i++)
            needed.AddRange([.. needed[i].Uses.SelectMany(path => byStem[path]).Except(needed)]);
        return needed;
    }
}
