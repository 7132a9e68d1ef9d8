using System.Security.Cryptography;

namespace Korvane.Engine;

/// <summary>Protects credentials with a random key of this installation, kept in a file that only the user may read.</summary>
public static class InstallationKey
{
    const int KeySize = 32;
    const int NonceSize = 12;
    const int TagSize = 16;

    static readonly Lock Gate = new();

    static string FilePath => DataFolder.PathOf("installation.key");

    public static byte[] Protect(ReadOnlySpan<byte> plain)
    {
        var box = new byte[NonceSize + TagSize + plain.Length];
        RandomNumberGenerator.Fill(box.AsSpan(0, NonceSize));
        using var cipher = new AesGcm(Key(), TagSize);
        cipher.Encrypt(box.AsSpan(0, NonceSize), plain, box.AsSpan(NonceSize + TagSize), box.AsSpan(NonceSize, TagSize));
        return box;
    }

    /// <summary>
    /// Null if the bytes were altered or come from another installation. Only what a key opens shows whether it is whole, so the spare is
    /// tried as well.
    /// </summary>
    public static byte[]? Unprotect(byte[] box)
    {
        if (box.Length < NonceSize + TagSize)
            return null;
        lock (Gate)
            return SafeFile.ReadEither(FilePath, key => key.Length == KeySize ? Open(box, key) : null);
    }

    static byte[]? Open(ReadOnlySpan<byte> box, byte[] key)
    {
        var plain = new byte[box.Length - NonceSize - TagSize];
        using var cipher = new AesGcm(key, TagSize);
        try
        {
            cipher.Decrypt(box[..NonceSize], box[(NonceSize + TagSize)..], box.Slice(NonceSize, TagSize), plain);
            return plain;
        }
        catch (CryptographicException)
        {
            return null;
        }
    }

    static byte[] Key()
    {
        lock (Gate)
        {
            if (SafeFile.ReadEither(FilePath, bytes => bytes.Length == KeySize ? bytes : null) is { } stored)
                return stored;
            var key = RandomNumberGenerator.GetBytes(KeySize);
            SafeFile.WriteWithSpare(FilePath, key);
            return key;
        }
    }
}
