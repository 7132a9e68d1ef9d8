using Pellox.Town;

namespace Pellox.Common;

/// <summary>The purse that stays in front of everything. A screen that spends asks for it with <see cref="ActiveWalletBar"/>.</summary>
public sealed class CommonWalletBar : Component
{
    public WalletContents walletContents = null!;
    public CanvasGroup canvasGroup = null!;
    public CommonPushButton specialCommercialCodeButton = null!;

    /// <summary>For overlays that borrow the bar and give it back.</summary>
    public WalletItem[]? CurrentItems { get; private set; }

    public void ClearCurrentItems() => CurrentItems = null;

    protected override void OnCreated()
    {
        specialCommercialCodeButton.Node.SetActive(false);
        specialCommercialCodeButton.OnClickUp.AddListener(() =>
            ComponentLocator.GetOrNull<TownDirector>()
                ?.OpenSpecialCommercialTransaction(isFrontTopCanvas: true, isHideWalletBar: true));
        Broker.Default.Subscribe<ActiveWalletBar>(Show).AddTo(this);
        Broker.Default.Subscribe<HideWalletBar>(message => canvasGroup.SetShown(!message.IsHide)).AddTo(this);
    }

    void Show(ActiveWalletBar message)
    {
        CurrentItems = message.WalletItems;
        // Once it has gone it still lies over the purse of the screen below.
        canvasGroup.BlocksRaycasts = message.IsActive && canvasGroup.Alpha > 0;
        var isInShop = ComponentLocator.GetOrNull<ViewDirector>()?.Views.Any(view => RealMoneyShopUtility.IsRealMoneyShopView(view.Name));
        var canCharge = message.IsInteractableChargeButton && isInShop != true;
        walletContents.UpdateWallets(message.IsActive, CurrentItems, isInteractable: canCharge);
        specialCommercialCodeButton.Node.SetActive(
            message is { IsActive: true, IsSpecialCommercialCode: true, WalletItems: { } items }
            && items.Any(item => item.ItemType.IsOshiOrHimeOrExportHime()));
    }
}
