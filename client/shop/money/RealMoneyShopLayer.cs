/*
 * Runs a shop whose subclasses supply the list request and the purchase check. The first
 * appearance calls RequestList; its answer reaches OnList, which asks PurchaseManager for the
 * products, and OnProducts then narrows the menus and selects one. Clicks from the cells arrive
 * over the Town's broker and lead to Select or Confirm. Confirm remembers the pack in
 * selectedLineup and pushes the confirmation; on return, OnLayerResumeFrom either passes the
 * result to Checkout or forgets the pack and requests the list again.
 */
using Korvane.Common.Shop;
using Korvane.Purchase;
using Pellox.Town;

namespace Korvane.Town.RealMoneyShop;

/// <summary>A shop for real money: menus at the left, and those of their packs that the store knows.</summary>
public abstract class RealMoneyShopLayer : ViewLayer<CommonRealMoneyShopProperties>
{
    public InfiniteGridScroll menuScroll = null!;
    public InfiniteGridScroll lineupScroll = null!;

    /// <summary>For so few packs that small cards would leave the page bare.</summary>
    public InfiniteGridScroll fewLineupScroll = null!;

    public Text commentText = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton specialCommercialButton = null!;
    public CommonPushButton actOnSettlementButton = null!;

    const int MostInLargeCards = 4;

    RealMoneyShopMenuModel[] menus = [];
    RealMoneyShopMenuModel? selectedMenu;
    RealMoneyShopLineupModel? selectedLineup;

    /// <summary>
    /// Made on first use and then kept. Its callback reads selectedLineup when it runs, so one
    /// Checkout serves whichever pack was confirmed last, and selectedLineup must be set by then.
    /// </summary>
    protected Checkout Checkout => field ??= new(this, () => SendCheck(selectedLineup!), IsCreditCard);

    protected abstract bool IsCreditCard { get; }

    static TownDirector Town => ComponentLocator.Get<TownDirector>();

    RealMoneyShopLineupModel[] Lineups => selectedMenu?.LineupModels ?? [];

    /// <summary>Leads to <see cref="OnList"/>.</summary>
    protected abstract void RequestList();

    protected abstract void SendCheck(RealMoneyShopLineupModel lineup);

    protected override void InitializeOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView());
        specialCommercialButton.OnClickUp.AddListener(
            () => Town.OpenSpecialCommercialTransaction(isFrontTopCanvas: false, isHideWalletBar: false));
        actOnSettlementButton.OnClickUp.AddListener(() => Town.OpenActOnSettlement(isFrontTopCanvas: false));
        this.WhileOnTop<ClickSideMenuMessage>(TownBroker.Current, message => Select(menus.FirstWith(menu => menu.MenuId, message.MenuId)));
        this.WhileOnTop<ClickLineupMessage>(TownBroker.Current, message => Confirm(message.ProductId));
        menuScroll.Fill<RealMoneyShopMenuCell>(cell => cell.Setup(menus[cell.Index]));
        // Both grids read the same Lineups by index; ShowLineups decides which of them has any
        // cells.
        foreach (var scroll in (InfiniteGridScroll[])[lineupScroll, fewLineupScroll])
            scroll.Fill<RealMoneyShopLineupCell>(cell => cell.Setup(Lineups[cell.Index]));
    }

    protected override void OnLayerAppearOnce()
    {
        RequestList();
        PurchaseManager.Resume();
    }

    protected override void OnLayerAppear() => ShowWalletBar();

    protected override void OnLayerDisappear() => ShopNotices.HideWalletBar();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (viewName is CommonPurchasedDialogLayer.ViewName or TownCreditCardPurchasedLayer.ViewName
            || (properties is PopCommonDialogProperties { IsRefresh: true } && selectedLineup is not null))
        {
            // Cleared before the new request, so that a later resume does not hand Checkout a
            // result for a pack that is done with.
            selectedLineup = null;
            RequestList();
        }
        else if (selectedLineup is not null)
            Checkout.Hear(properties);
    }

    protected void OnList(IEnumerable<RealMoneyShopMenuModel> listed)
    {
        // The new menus list no packs until OnProducts runs. Until then selectedMenu still points
        // into the old list, which is how its id survives the reload.
        menus = [.. listed];
        menuScroll.Setup(menus.Length);
        PurchaseManager.Reset();
        PurchaseManager.UpdateProducts(this, [.. menus.SelectMany(menu => menu.ProductIds)], OnProducts, IsCreditCard);
    }

    // After a purchase the player stays where they were.
    void OnProducts(ProductInfo[]? products)
    {
        foreach (var menu in menus)
            menu.UpdateProducts(products);
        // Tries the menu with the id selected before, then the first that sells the currency asked
        // for, then the first of all. On the first load selectedMenu is null and no id equals
        // null, so the currency decides. An empty list selects null.
        Select(Array.Find(menus, menu => menu.MenuId == selectedMenu?.MenuId)
            ?? Array.Find(menus, menu => menu.Sells(Properties.FirstSelectMenuItemType)) ?? menus.FirstOrDefault());
    }

    void Select(RealMoneyShopMenuModel? menu)
    {
        // The old flag is cleared before the new one is set: when the same menu is selected again,
        // the other order would leave it unselected.
        selectedMenu?.IsSelected = false;
        menu?.IsSelected = true;
        selectedMenu = menu;
        commentText.Set(menu?.Comment ?? "");
        Node.SetState("empty", Lineups is []);
        ShowLineups();
        menuScroll.Refresh();
        // Products may arrive while another view is on top; the wallet bar is then left alone
        // until this layer appears again.
        if (View!.IsTopView)
            ShowWalletBar();
    }

    void ShowLineups()
    {
        // Four packs or fewer, none included, use the large cards; five or more use the normal
        // grid.
        var shown = Lineups.Length <= MostInLargeCards ? fewLineupScroll : lineupScroll;
        foreach (var scroll in (InfiniteGridScroll[])[lineupScroll, fewLineupScroll])
        {
            scroll.Node.SetActive(scroll == shown);
            // The hidden grid gets zero cells, so only the one on show draws from Lineups.
            scroll.Setup(scroll == shown ? Lineups.Length : 0);
        }
    }

    void ShowWalletBar()
    {
        // No menu is selected until the first products arrive, so an earlier appearance shows no
        // bar.
        if (selectedMenu is not null)
            ShopNotices.ShowWalletBar(Lineups.Select(lineup => new WalletItem(lineup.TokenProduct.ItemType, isViewPaid: true)).Distinct());
    }

    void Confirm(string productId)
    {
        // Must be set before the confirmation is pushed, since the resume and Checkout both read
        // it. First throws if the id is not in the selected menu; the ids come from cells filled
        // from the same Lineups.
        selectedLineup = Lineups.First(lineup => lineup.ProductId == productId);
        var question = new ConfirmProperties { ViewName = View!.Name };
        question.SetItemPackInfo(new RealMoneyShopPackInfo(selectedLineup));
        ViewDirector.Push(CommonShopConfirmPackDialogLayer.ViewName, question);
    }
}
