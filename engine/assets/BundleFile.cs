/*
 * Packs named byte arrays into one bundle and reads them back. Write lays down signature, root and
 * entries, then a SHA-256 digest of these. The constructor checks signature and digest before it
 * parses, then serves bytes by full name, which is the root plus the entry's name. SpriteAtlas
 * keeps its pictures in the same format.
 */
using System.Security.Cryptography;

namespace Korvane.Engine;

/// <summary>The format of a bundle: a signature, the root of its names, the files with name and length, and a digest of all that.</summary>
public sealed class BundleFile
{
    readonly OrderedDictionary<string, ArraySegment<byte>> files = [];

    internal BundleFile(byte[] bytes)
    {
        var length = bytes.Length - SHA256.HashSizeInBytes;
        // Bytes too short for signature and digest, 5 + 32, stop at the first test, before a
        // negative length could reach the slices.
        if (length < Signature.Length || !bytes.AsSpan().StartsWith(Signature)
            || !SHA256.HashData(bytes.AsSpan(0, length)).AsSpan().SequenceEqual(bytes.AsSpan(length)))
            throw new InvalidDataException("The bundle is damaged.");

        using var reader = new BinaryReader(new MemoryStream(bytes) { Position = Signature.Length });
        Root = reader.ReadString();
        while (reader.BaseStream.Position < length)
        {
            var (name, size) = (Root + reader.ReadString(), reader.ReadInt32());
            // Only a view into the one array, which therefore stays in memory as long as this
            // object; the indexer hands out copies.
            files[name] = new ArraySegment<byte>(bytes, (int)reader.BaseStream.Position, size);
            reader.BaseStream.Position += size;
        }
    }

    internal string Root { get; }
    internal IReadOnlyList<string> Names => [.. files.Keys];

    static ReadOnlySpan<byte> Signature => "KRVB1"u8;

    internal byte[] this[string name] => [.. files[name]];

    public static byte[] Write(string root, IEnumerable<(string Name, byte[] Bytes)> files)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(Signature);
        writer.Write(root.ToLowerInvariant());
        foreach (var (name, bytes) in files)
        {
            writer.Write(name.ToLowerInvariant());
            writer.Write(bytes.Length);
            writer.Write(bytes);
        }
        writer.Write(SHA256.HashData(stream.GetBuffer().AsSpan(0, (int)stream.Length)));
        return stream.ToArray();
    }
}
