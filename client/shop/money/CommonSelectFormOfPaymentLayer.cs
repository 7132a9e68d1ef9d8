/*
 * Offers two ways to pay. The card button replaces this view with the card shop and hands on the
 * same properties. The wallet button depends on isConnected, which changes only in
 * OnLayerResumeFrom, so until a resume reports a wallet it starts the connection instead of
 * opening the wallet's page.
 */
using Korvane.Common.Shop;
using Korvane.Town.Wallet;

namespace Korvane.Common;

/// <summary>Outside the stores: pay by card, or go to the wallet.</summary>
public sealed class CommonSelectFormOfPaymentLayer : ViewLayer<CommonRealMoneyShopProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonPushButton creditCardButton = null!;
    public CommonBadge creditCardShopBadge = null!;
    public CommonPushButton walletButton = null!;

    bool isConnected;

    protected override void OnLayerAppearOnce()
    {
        ShopNotices.HideWalletBar();
        creditCardButton.OnClickUp.AddListener(() => ViewDirector.Replace("TownCreditCardShop", Properties));
        walletButton.OnClickUp.AddListener(() =>
        {
            if (isConnected)
                Browser.OpenUrl(WalletUrlUtility.WebTopUrl());
            else
                this.ConnectWallet();
        });
        creditCardShopBadge.SetActive(EntityRepository.GetOrNull<HomeEntity>() is { HasUpdateCreditCardShop: true });
        this.OpenUntilClosed(dialog);
    }

    /// <summary>
    /// A null from HearOfWallet leaves isConnected as it was, and the node's state is set again
    /// from the old value.
    /// </summary>
    protected override void OnLayerResumeFrom(string viewName, Properties? properties) =>
        Node.SetState("connected", isConnected = this.HearOfWallet(properties) ?? isConnected);
}
