/*
 * Links a wallet through the wallet service, or through a web page in development, and closes with
 * a PopWalletConnectProperties. After the enter animation Prepare starts the service if it is not
 * yet running. A button then opens the service's own dialog, and the address it reports goes
 * through Record to the server; on success the service is disconnected and Leave closes the
 * screen. On the way through the browser, CheckAddress asks the server whether an address has been
 * recorded.
 */
using Korvane.Common.Shop;
using Pellox.Outside;

namespace Korvane.Town.Wallet;

/// <summary>Connects to a wallet, has the server record its address, and lets go of it again.</summary>
public sealed class TownWalletConnectLayer : ViewLayer
{
    public const string ViewName = "TownWalletConnect";

    public CommonUniqueDialog dialog = null!;
    public CommonPushButton walletConnectButton = null!;
    public CommonPushButton metamaskButton = null!;

    /// <summary>The way through the browser, which only developers are offered.</summary>
    public Node pcObject = null!;

    public float patienceSeconds = 10;

    readonly PopWalletConnectProperties answer = [];
    /// <summary>
    /// Empty while there is no token to use again.
    /// </summary>
    string onetimeToken = "";
    IDisposable? deleteTimer;

    static IWalletService Wallets => OutsideServices.Wallets;

    public void ConnectInBrowser()
    {
        // While the token is held, another press opens the page with it and sends no request.
        if (onetimeToken is not "")
        {
            Browser.OpenUrl(WalletUrlUtility.WebConnectWalletUrl(onetimeToken));
            return;
        }

        this.Send(new WalletOnetimeTokenCreateRequest(), created =>
            Browser.OpenUrl(WalletUrlUtility.WebConnectWalletUrl(onetimeToken = created.onetime_token)));
        // The setting is in minutes, so 5 gives 300 seconds. They run from the sending of the
        // request, in unscaled time, so a pause of the game clock does not stretch them.
        var life = TimeSpan.FromMinutes(CommonSettingType.web_connect_wallet_onetime_token_ttl.ToValue());
        deleteTimer?.Dispose();
        deleteTimer = Timers.After(life.TotalSeconds, () => onetimeToken = "", Clock.Unscaled).AddTo(this);
    }

    /// <summary>
    /// An empty address leaves the screen open, and the question can be put again.
    /// </summary>
    public void CheckAddress() => this.Send(new WalletAddressGetRequest(), recorded =>
    {
        if (recorded.address is not "")
            Leave(isConnected: true);
    });

    protected override void InitializeOnce()
    {
        pcObject.SetActive(Deployment.IsDevelopment);
        metamaskButton.LabelText = MasterDataManager.Current.WalletClientUrlScheme
            .FirstWith(row => row.WalletClientType, WalletClientType.MetaMask)?.Name ?? "";
        walletConnectButton.OnClickUp.AddListener(() => Connect(WalletClientType.None));
        metamaskButton.OnClickUp.AddListener(() => Connect(WalletClientType.MetaMask));
        // Held in a local so that the handlers are taken from the same service object they were
        // added to. Without their removal the service would go on calling a closed view.
        var wallets = Wallets;
        wallets.DialogStateChanged += OnDialogStateChanged;
        wallets.AccountConnected += Record;
        Disposable.Create(() =>
        {
            wallets.DialogStateChanged -= OnDialogStateChanged;
            wallets.AccountConnected -= Record;
            wallets.CloseDialog();
        }).AddTo(this);
        this.OpenUntilClosed(dialog, answer);
    }

    protected override void OnFinishEnterAnimation()
    {
        if (!Wallets.IsInitialized)
            StartRoutine(Prepare());
    }

    IEnumerator Prepare()
    {
        // The start is watched against a deadline in unscaled time, so a service that never
        // reports back cannot hold the player here. Taps are blocked only within the using block,
        // and are freed on either outcome.
        var (start, deadline) = (Wallets.Initialize(Connector.GetWalletSdkConfig()), Time.Unscaled + patienceSeconds);
        using (this.BlockTaps())
        {
            Node.SetState("preparing", true);
            yield return Wait.Until(() => start.IsDone || Time.Unscaled > deadline);
            Node.SetState("preparing", false);
        }
        // Success is read from the service and not from start.IsDone, since the wait may also have
        // ended at the deadline.
        if (Wallets.IsInitialized)
            yield break;

        var notice = ShopNotices.Of("TownWalletConnect-Not-Connectable", LocalizationText.Get("wallet.link.no_start"));
        // The view may be gone when the notice closes, hence OrNull. The answer goes back without
        // IsConnected having been set.
        notice.OnClosed = () => this.OrNull()?.CloseViewWhenOnTop(answer);
        notice.Push();
    }

    static void Connect(WalletClientType type)
    {
        if (!Wallets.IsInitialized)
            return;
        // Written only where no time is stored yet, so a further press keeps the first one.
        if (string.IsNullOrWhiteSpace(Settings.GetString(PlayerPrefsKeys.WalletConnectSessionCreateAt)))
            Settings.SetString(PlayerPrefsKeys.WalletConnectSessionCreateAt, ServerDateTime.Now.ToISOString());
        Wallets.OpenDialog(Connector.WalletClientTypeToWalletId(type));
    }

    /// <summary>
    /// While the service's dialog is open, this screen beneath it takes no touches.
    /// </summary>
    void OnDialogStateChanged(bool isOpen) => CanvasPanelGroup.SetTouchable(!isOpen);

    // The connection has served its purpose, however the server answers.
    void Record(string address) => this.Send(
        new WalletAddressRecordRequest { address = address },
        _ =>
        {
            Wallets.Disconnect();
            Leave(isConnected: true);
        },
        error =>
        {
            // Only an address that is already recorded gets this notice. The screen stays open, so
            // another wallet can be tried.
            if (error.NameType == ErrorNameType.KorvaneBlockchainConnectedWalletAddressAlreadyExistsError)
                ShopNotices.Push("TownWalletConnect-Not-Connectable", LocalizationText.Get("TownWalletConnect-Connected"));
        },
        () => Wallets.Disconnect());

    void Leave(bool isConnected)
    {
        // Set before closing, because the dialog's closing hands the answer back.
        answer.IsConnected = isConnected;
        dialog.Close();
    }
}
