/*
 * Shows whether a wallet is linked and offers the button that starts the link. The server is asked
 * once for the recorded address, and the dialog opens only when the answer is there. ConnectWallet
 * leads to the connect screen, if need be by way of the age check, and the answers of both return
 * to OnLayerResumeFrom.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Wallet;

/// <summary>Tells whether a wallet is linked, in the state "connected", and begins the link.</summary>
public sealed class TownWalletConnectCheckLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public CommonPushButton infoButton = null!;
    public CommonPushButton connectBeforeButton = null!;
    public CommonPushButton connectAfterButton = null!;

    protected override void InitializeOnce()
    {
        infoButton.OnClickUp.AddListener(() =>
            ShopNotices.Push("TownWalletConnectCheck-InfoTitle", LocalizationText.Get("TownWalletConnectCheck-InfoMessage")));
        connectBeforeButton.OnClickUp.AddListener(this.ConnectWallet);
        connectAfterButton.OnClickUp.AddListener(() => Browser.OpenUrl(Environment.OfficialSiteLocaleUrl));
    }

    protected override void OnLayerAppearOnce() => this.SendFirst(new WalletAddressGetRequest(), answer =>
    {
        // Set before the dialog opens, so that it first appears in the right state.
        Node.SetState("connected", answer.address is not "");
        this.OpenUntilClosed(dialog);
    });

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // HearOfWallet has to see every answer, since it also opens the connect screen after the
        // age check. Null means that the answer tells nothing of a wallet, and the state stays.
        if (this.HearOfWallet(properties) is { } isConnected)
            Node.SetState("connected", isConnected);
    }
}
