namespace Korvane.Services;

/// <summary>What holds for an account in all its worlds.</summary>
public sealed class Account
{
    public const int LatestAgreementId = 1;
    public const int LatestPrivacyPolicyId = 1;

    public int AgreementId { get; set; }
    public int PrivacyPolicyId { get; set; }

    /// <summary>0 until the player has chosen one; the first world that was played stands in.</summary>
    public int MainWorldId { get; set; }

    public DateTimeOffset? MainWorldUpdatableAt { get; set; }

    public void AgreeToLatest() => (AgreementId, PrivacyPolicyId) = (LatestAgreementId, LatestPrivacyPolicyId);
}

public sealed partial class SavedGame
{
    public Dictionary<string, Account> Accounts { get; init; } = [];

    public Account AccountOf(string accountId) => Accounts.TryGetValue(accountId, out var account) ? account : Accounts[accountId] = new();
}
