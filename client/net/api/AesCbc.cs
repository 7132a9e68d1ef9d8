using System.Security.Cryptography;

namespace Thandry.Services.Network;

/// <summary>The envelope of answers and scrambled files: a random initialization vector, then AES-CBC with PKCS#7 padding.</summary>
public static class AesCbc
{
    const int VectorSize = 16;

    public static byte[] Encrypt(ReadOnlySpan<byte> plain, byte[] key)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        var vector = RandomNumberGenerator.GetBytes(VectorSize);
        return [.. vector, .. aes.EncryptCbc(plain, vector)];
    }

    /// <exception cref="CryptographicException">The key is wrong or the bytes are damaged.</exception>
    public static byte[] Decrypt(ReadOnlySpan<byte> envelope, byte[] key)
    {
        if (envelope.Length <= VectorSize)
            throw new CryptographicException("The ciphertext is cut off.");
        using var aes = Aes.Create();
        aes.Key = key;
        return aes.DecryptCbc(envelope[VectorSize..], envelope[..VectorSize]);
    }
}
