/*
 * Plays the part of a wallet connection. Initialize takes the wallet ids, OpenDialog offers the
 * matching wallets in a counter window, and an agreeing answer leads to Connect, which writes a
 * session file and announces an address. Listeners hear of the dialog through DialogStateChanged
 * and of the address through AccountConnected.
 */
using System.Security.Cryptography;
using System.Text;
using Korvane.Town.Wallet;

namespace Pellox.Outside;

/// <summary>Wallets with made-up addresses. No chain is contacted.</summary>
public sealed class DesktopWallets : IWalletService
{
    /// <summary>One that the local services know as somebody else's.</summary>
    public const string BorrowedAddress = "0x00000000000000000000000000000000000b0a75";

    string[] walletIds = [];
    CounterWindow? window;

    public event Action<bool>? DialogStateChanged;
    public event Action<string>? AccountConnected;

    /// <summary>Without it the start never ends.</summary>
    public bool CanStart { get; set; } = true;

    public bool IsInitialized { get; private set; }
    public bool IsAccountConnected { get; private set; }

    public Job Initialize(WalletSdkConfig config)
    {
        (walletIds, IsInitialized) = (config.WalletIds, CanStart);
        // The second job is never completed, so whoever waits for it waits for good.
        return CanStart ? Job.Completed(config) : new Job<WalletSdkConfig>();
    }

    public void OpenDialog(string? walletId)
    {
        // Null offers the wallets named in the configuration, which are none before Initialize. An
        // id offers that wallet even if the configuration lacks it.
        WalletClientUrlSchemeData[] offered = [.. MasterDataManager.Current.WalletClientUrlScheme
            .Where(row => walletId is null ? walletIds.Contains(row.WalletId) : row.WalletId == walletId)];
        window = CounterWindow.Open("WalletWindow", LocalizationText.Get("counter.wallet.which"), "", answer =>
        {
            // The dialog is reported closed before the account is reported connected.
            DialogStateChanged?.Invoke(false);
            // Chosen is an index into offered, so the names must be given to the window in the
            // same order as this array.
            if (answer is CounterAnswer.Agree or CounterAnswer.Borrowed)
                Connect(offered[window!.Chosen], isBorrowed: answer == CounterAnswer.Borrowed);
        });
        window.Offer(offered.Select(row => row.Name));
        DialogStateChanged?.Invoke(true);
    }

    /// <summary>
    /// Closing counts as a Cancel answer, so it takes the same path as the button and
    /// DialogStateChanged is raised there. Without a window nothing happens.
    /// </summary>
    public void CloseDialog() => window.OrNull()?.Answer(CounterAnswer.Cancel);

    public Job Disconnect()
    {
        IsAccountConnected = false;
        return Job.Completed(true);
    }

    // The session is the link with which the wallet's app would have been opened.
    void Connect(WalletClientUrlSchemeData wallet, bool isBorrowed)
    {
        var link = WalletConnectURL.GetUrl($"wc:{Guid.NewGuid():N}@2?relay-protocol=none", wallet.WalletClientType);
        StandIn.Write(Path.Combine(Connector.SessionFolder, "session.txt"), path => File.WriteAllText(path, link));
        // The seed is kept in the settings, so one wallet gets the same address each time and
        // different wallets get different ones. The first 20 bytes of the hash give the 40 hex
        // digits after 0x.
        var seed = Encoding.UTF8.GetBytes(StandIn.Identifier("desktop_wallet_seed") + wallet.WalletId);
        // Set before the event, so that its handlers already find the account connected.
        IsAccountConnected = true;
        AccountConnected?.Invoke(isBorrowed ? BorrowedAddress : $"0x{Convert.ToHexStringLower(SHA256.HashData(seed)[..20])}");
    }
}
