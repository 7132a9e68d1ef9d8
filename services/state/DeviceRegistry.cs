using System.Security.Cryptography;
using System.Text;

namespace Korvane.Services;

/// <summary>The registered devices and their access tokens. Secrets and tokens are kept as digests only.</summary>
public sealed class DeviceRegistry
{
    public static readonly TimeSpan TokenLifetime = TimeSpan.FromHours(12);

    /// <summary>By device id.</summary>
    public Dictionary<string, string> SecretDigests { get; init; } = [];

    /// <summary>By the token's digest.</summary>
    public Dictionary<string, Grant> Grants { get; init; } = [];

    /// <summary>By device id. A device that was never linked is an account of its own.</summary>
    public Dictionary<string, string> LinkedAccounts { get; init; } = [];

    /// <summary>By user id.</summary>
    public Dictionary<string, Login> Logins { get; init; } = [];

    public sealed record Grant(string DeviceId, DateTimeOffset ExpiresAt);

    public string Register(string secretKey)
    {
        var deviceId = Guid.NewGuid().ToString();
        SecretDigests[deviceId] = Digest(secretKey);
        return deviceId;
    }

    public string AccountOf(string deviceId) => LinkedAccounts.GetValueOrDefault(deviceId, deviceId);

    public bool Knows(string deviceId, string secretKey) => SecretDigests.GetValueOrDefault(deviceId) == Digest(secretKey);

    /// <summary>Earlier tokens stay good until they expire, since requests that carry them may still be under way.</summary>
    public string IssueToken(string deviceId, DateTimeOffset now)
    {
        foreach (var (expired, _) in Grants.Where(grant => grant.Value.ExpiresAt <= now).ToList())
            Grants.Remove(expired);
        var token = RandomNumberGenerator.GetHexString(48, lowercase: true);
        Grants[Digest(token)] = new(deviceId, now + TokenLifetime);
        return token;
    }

    public string? HolderOf(string token, DateTimeOffset now) =>
        Grants.GetValueOrDefault(Digest(token)) is { } grant && now < grant.ExpiresAt ? grant.DeviceId : null;

    static string Digest(string secret) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
}
