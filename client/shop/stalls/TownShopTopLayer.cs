/*
 * Runs the shop screen: it loads the menus, keeps the chosen one's shelf in view and acts on the
 * answers of dialogs above it. A list arrives in OnList and goes to sideMenu.Setup, whose
 * selection comes back as a message to Select, which fills the shelf.
 * Properties.CurrentSelectMenuId holds the choice, and SelectedMenu looks it up in menus each
 * time. A single timer waits for the chosen menu's end or renewal.
 */
using Korvane.Common;
using Korvane.Common.Shop;

namespace Korvane.Town.Shop;

/// <summary>The Shop and the Swap Shop: stalls at the left, the chosen one's shelf at the right.</summary>
public sealed partial class TownShopTopLayer : ViewLayer<ShopTopProperties>
{
    public const string ViewName = "TownShopTop";

    /// <summary>A moment that is still past after the server was asked is not acted on again any sooner.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    public ShopSideMenu sideMenu = null!;
    public ShopLineup lineup = null!;
    public CommonPushButton closeButton = null!;
    public Node closedNotice = null!;

    /// <summary>The entity's list as this screen last asked for it. Another shop above replaces it with its own.</summary>
    ShopMenu[] menus = [];

    IDisposable? menuTimer;
    /// <summary>
    /// No timer acts before this moment. It moves ten seconds ahead each time one fires.
    /// </summary>
    DateTimeOffset quietUntil;

    /// <summary>
    /// Null if the list has no menu with this id, as with an empty list, so callers have to test
    /// it. Looking it up anew finds the copy that has replaced an older menu in the array.
    /// </summary>
    ShopMenu? SelectedMenu => menus.FirstWith(menu => menu.menu_id, Properties.CurrentSelectMenuId);
    ShopListRequest ListRequest => new() { menu_types = Properties.MenuTypesToIntArray };
    /// <summary>
    /// The arrays are compared by reference: a menu replaced inside the same array does not make
    /// the list stale, but another array in the entity does. Before there is an entity nothing
    /// counts as stale.
    /// </summary>
    bool IsListStale => EntityRepository.GetOrNull<ShopEntity>() is { } shop && (shop.IsNeedUpdateShopMenuList || shop.Menus != menus);

    protected override void InitializeOnce()
    {
        NameShop(Properties.MenuTypes is [ShopMenuType.exchange]);
        closeButton.OnClickUp.AddListener(() => CloseView());
        this.WhileShown<UpdateSelectSideMenuMessage>(TownBroker.Current, message => Select(message.MenuId));
        this.WhileOnTop<ClickLineupMessage>(TownBroker.Current, message => OnClickArticle(message.ArticleId));
        this.WhileOnTop<ClickLineupUpdateMessage>(TownBroker.Current, _ => AskToRefresh());
        this.WhileOnTop<UpdateShopMenuMessage>(TownBroker.Current, _ => ArmMenuTimer());
    }

    protected override void OnLayerAppearOnce() => this.SendFirst(ListRequest, OnList);

    protected override void OnLayerResume() => ShowWalletBar();

    protected override void OnLayerDisappear()
    {
        menuTimer?.Dispose();
        ShopNotices.HideWalletBar();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (SelectedMenu is not { } menu)
            return;
        // A stale list is not redrawn, as it would show menus that are no longer the entity's.
        if (!IsListStale)
        {
            // Purses and ranks may have changed above.
            sideMenu.ScrollRefresh();
            if (menu.HasDetail)
                lineup.Setup(menu);
        }

        // The order of the cases matters. Confirmed purchases and refills stand before the test
        // for a stale list, so the player's decision is carried out even when the list is stale.
        switch (properties)
        {
            case PopShopConfirmProperties { IsClickPurchaseButton: true, Article: { } article } confirmed:
                Buy(article, confirmed.PurchaseCount);
                break;
            case PopConfirmProperties { ClickButtonType: ViewButtonType.Primary, ConfirmedItemPackInfo: ShopPackInfo pack } confirmed:
                Buy(pack.Article, confirmed.PurchaseCount);
                break;
            case PopShopRefreshDialogProperties { IsClickUpdate: true }:
                UpdateLineup(menu);
                break;
            // The wanted id is stored before the request, so that OnList selects it in the new
            // list. With a current list the side menu can switch at once.
            case PopToShopTopProperties wanted when IsListStale:
                Properties.CurrentSelectMenuId = wanted.SelectMenuId;
                RefreshList();
                break;
            case PopToShopTopProperties wanted:
                sideMenu.SelectSideMenu(wanted.SelectMenuId);
                break;
            // A list that was itself refused is not asked for again, or the refusal would never end.
            case PopCommonDialogProperties { IsRefresh: true } when !hasListFailed:
            // A guard covers only its own label, so a received reward fetches the list even after
            // a failed request.
            case PopCommonChargeRewardDialogProperties { IsReceived: true }:
            // The pattern also matches null, so a stale list is noticed when the view above closes
            // without an answer.
            case var _ when IsListStale && !hasListFailed:
                RefreshList();
                break;
            default:
                ArmMenuTimer();
                break;
        }
    }

    void RefreshList() => this.Send(ListRequest, OnList, onGivenUp: () => hasListFailed = true);

    void OnList(ShopListResponse answer)
    {
        (menus, hasListFailed) = (EntityRepository.Get<ShopEntity>().Menus, false);
        // An empty list swaps the shelf for the notice; sideMenu.Setup then selects nothing.
        lineup.Node.SetActive(menus is not []);
        closedNotice.SetActive(menus is []);
        lineup.SetChargeRewardBadgeEnable(answer.has_unreceived_charge_rewards);
        // The current choice is kept if the new list still has it. With 5 chosen and 2 as the
        // first wish, a list of 1, 2 and 3 selects 2, while a list of 1 and 3 passes null and
        // Setup takes 1.
        sideMenu.Setup(menus, SelectedMenu ?? menus.FirstWith(menu => menu.menu_id, Properties.FirstSelectMenuId));
    }

    void Select(int menuId)
    {
        Properties.CurrentSelectMenuId = menuId;
        if (SelectedMenu is not { } menu)
            return;
        NameShop(menu.MenuType == ShopMenuType.exchange);
        // The result is not needed here: a closed menu still shows its shelf, and the toast tells
        // what it asks for.
        CheckOpen(menu);
        lineup.Setup(menu);
        lineup.ScrollReset();
        ArmMenuTimer();
        ShowWalletBar();
    }

    // A link to one stall names no type.
    void NameShop(bool isExchange) => Node.SetState("exchange", isExchange);

    bool CheckOpen(ShopMenu menu)
    {
        if (menu.IsOpen)
            return true;
        // The rank is named first: a player of rank 12 at a menu for rank 20 is told of 20, and
        // only one whose rank suffices is told of the VIP level.
        if (EntityRepository.Get<PlayerEntity>().Player.rank < menu.open_player_rank)
            this.ShowLocalizationFormatToast("shop.needs_rank", menu.open_player_rank);
        else
            this.ShowLocalizationFormatToast("shop.needs_patron", menu.open_vip_level);
        return false;
    }

    void ShowWalletBar()
    {
        // Select can also run while another view is on top, and the wallet bar is then left as it
        // is.
        if (SelectedMenu is not { } menu || View is not { IsTopView: true })
            return;
        // One paid_hime among the useable items sets this flag for all of the menu's wallet
        // entries.
        var isViewPaid = menu.useable_items.Any(item => item.ItemType == ItemType.paid_hime);
        ShopNotices.ShowWalletBar(menu.useable_items.Select(item => new WalletItem(item.ItemType, item.item_id, isViewPaid)));
    }

    void ArmMenuTimer()
    {
        menuTimer?.Dispose();
        if (SelectedMenu is not { } menu)
            return;
        var renews = menu.is_article_update && menu.HasNextAutoUpdateAt;
        // Only the earlier event is armed. An end at 12:00 with a renewal at 15:00 announces the
        // expiry; an end at 18:00, or also at 15:00, lets the renewal go first.
        if (menu.HasEndAt && (!renews || menu.EndAt < menu.NextAutoUpdateAt))
            Arm(menu.EndAt, TellOfExpiry);
        else if (renews)
            Arm(menu.NextAutoUpdateAt, () => lineup.RequestShopDetail(() => this.ShowLocalizedToast("shop.renewed")));
    }

    /// <summary>
    /// If a timer acts at 10:00:00 and the server's answer still names 09:59:59, the next one waits
    /// until 10:00:10. Without this a past moment would fire again and again.
    /// </summary>
    void Arm(DateTimeOffset moment, Action act) => menuTimer = ServerTimer.At(moment > quietUntil ? moment : quietUntil, () =>
    {
        // Moved before the action, because the action may lead to the timer being armed again.
        quietUntil = ServerDateTime.Now + Patience;
        act();
    }).AddTo(this);

    void TellOfExpiry()
    {
        // The refresh flag makes the closing of the notice fetch the list in OnLayerResumeFrom. An
        // earlier failure is cleared as well, or the guard there would hold the request back.
        var notice = ShopNotices.Of("Expired", LocalizationText.Get("ExpiredPurchasePeriod"), "shop");
        (notice.IsRefresh, hasListFailed) = (true, false);
        notice.Push();
    }
}
