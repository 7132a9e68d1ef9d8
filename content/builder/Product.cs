using System.Security.Cryptography;
using System.Text;

namespace Korvane.Content;

/// <summary>Bytes that are made only when they are missing. The key stands for all that goes into them.</summary>
public sealed class Product
{
    readonly Func<byte[]> make;
    readonly Func<bool> isAtHand;

    Product(string key, Func<byte[]> make, Func<bool> isAtHand) => (Key, this.make, this.isAtHand) = (key, make, isAtHand);

    public string Key { get; }

    /// <summary>Whether making it takes no time worth mentioning.</summary>
    public bool IsAtHand => isAtHand();

    public static Product Of(byte[] bytes) => new(Hash(bytes), () => bytes, () => true);

    public static Product Of(string text) => Of(Encoding.UTF8.GetBytes(text));

    /// <param name="inputs">All that the result depends on: names, values, other keys, <see cref="Sources.Hash"/> of the code.</param>
    public static Product From(Func<byte[]> make, params IEnumerable<string> inputs) => new(Hash(inputs), make, () => false);

    /// <summary>Like <see cref="From"/>, for what is costly: it is made once for all checkouts on this machine.</summary>
    public static Product Cached(Func<byte[]> make, params IEnumerable<string> inputs)
    {
        var key = Hash(inputs);
        return new Product(key, () => ProductCache.GetOrMake(key, make), () => ProductCache.Has(key));
    }

    public byte[] Make() => make();

    /// <summary>A product made of this one. <paramref name="how"/> tells it from others that are.</summary>
    public Product Then(string how, Func<byte[], byte[]> change) =>
        new(Hash([Key, how]), () => change(Make()), isAtHand);

    internal static string Hash(IEnumerable<string> inputs) => Hash(Encoding.UTF8.GetBytes(string.Join('\0', inputs)));

    internal static string Hash(byte[] bytes) => Convert.ToHexStringLower(SHA256.HashData(bytes), 0, 16);
}
