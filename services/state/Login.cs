using System.Security.Cryptography;

namespace Korvane.Services;

/// <summary>The way into an account from another device. The password is kept as a salted hash only.</summary>
public sealed record Login(string AccountId, byte[] Salt, byte[] Hash)
{
    const int Iterations = 600_000;

    public static Login Create(string accountId, string password)
    {
        var salt = RandomNumberGenerator.GetBytes(16);
        return new(accountId, salt, Derive(password, salt));
    }

    public bool Accepts(string password) => CryptographicOperations.FixedTimeEquals(Hash, Derive(password, Salt));

    static byte[] Derive(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Iterations, HashAlgorithmName.SHA256, 32);
}
