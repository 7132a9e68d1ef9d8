namespace Pellox.Outside;

/// <summary>How the game presents itself to a wallet, and which wallets and chains it accepts.</summary>
public sealed record WalletSdkConfig(
    string ProjectId, string Name, string Description, string Url, string IconUrl, string Redirect, string[] WalletIds, string[] Chains);

/// <summary>Connects to a wallet app, long enough to learn its address. Its events come on the main thread.</summary>
public interface IWalletService
{
    event Action<bool>? DialogStateChanged;

    /// <summary>With the account's address.</summary>
    event Action<string>? AccountConnected;

    bool IsInitialized { get; }

    Job Initialize(WalletSdkConfig config);

    /// <param name="walletId">None lets the player choose.</param>
    void OpenDialog(string? walletId);

    void CloseDialog();

    Job Disconnect();
}
