using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using K4os.Compression.LZ4;

namespace Thandry.Services.Assets;

/// <summary>The cipher of scrambled files: all but the shortest content is compressed, then enciphered.</summary>
public sealed class Cryption(byte[] key)
{
    const int ShortestCompressed = 33;
    const int LongestContent = 32 * 1024 * 1024;
    const int HeaderSize = 8;

    /// <summary>With the key of the game's content.</summary>
    public Cryption() : this(WireSettings.ContentKey) { }

    static ReadOnlySpan<byte> Signature => "lz4b"u8;

    public static string CalculateSHA1(string text) => Convert.ToHexStringLower(SHA1.HashData(Encoding.UTF8.GetBytes(text)));

    public byte[] Encrypt(byte[] source)
    {
        // Short content that happens to begin with the signature must be wrapped too, or it would be read as compressed.
        if (source.Length < ShortestCompressed && !source.AsSpan().StartsWith(Signature))
            return AesCbc.Encrypt(source, key);
        var payload = new byte[HeaderSize + LZ4Codec.MaximumOutputSize(source.Length)];
        Signature.CopyTo(payload);
        BinaryPrimitives.WriteInt32LittleEndian(payload.AsSpan(Signature.Length), source.Length);
        var length = LZ4Codec.Encode(source, payload.AsSpan(HeaderSize));
        return AesCbc.Encrypt(payload.AsSpan(0, HeaderSize + length), key);
    }

    /// <summary>Null if the content claims to be larger than 32 MB.</summary>
    /// <exception cref="CryptographicException">The key is wrong or the bytes are damaged.</exception>
    public byte[]? Decrypt(byte[] source)
    {
        var payload = AesCbc.Decrypt(source, key);
        if (!payload.AsSpan().StartsWith(Signature))
            return payload;
        if (!BinaryPrimitives.TryReadInt32LittleEndian(payload.AsSpan(Signature.Length), out var length) || length < 0)
            throw new CryptographicException("The content has no valid length.");
        if (length > LongestContent)
            return null;
        var content = new byte[length];
        return LZ4Codec.Decode(payload.AsSpan(HeaderSize), content) == length
            ? content
            : throw new CryptographicException("The content is damaged.");
    }

    /// <summary>Text to Base64.</summary>
    public string Encrypt(string source) => Convert.ToBase64String(Encrypt(Encoding.UTF8.GetBytes(source)));

    public string? Decrypt(string source) =>
        Decrypt(Convert.FromBase64String(source)) is { } content ? Encoding.UTF8.GetString(content) : null;
}
