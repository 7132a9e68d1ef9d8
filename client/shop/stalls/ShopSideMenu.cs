/*
 * Draws the shop's menus as cells in a scrolling column and tells the screen which one is chosen.
 * A tap on a cell publishes ClickSideMenuMessage; the column answers in SelectSideMenu, which
 * stores the id, redraws the cells and publishes UpdateSelectSideMenuMessage, on which the shop
 * screen fills its shelf. The column alone decides the selection, and a cell only holds the menu
 * and the flag of its last Setup. Setup has to supply the menus before a cell can be filled.
 */
namespace Korvane.Town.Shop;

/// <summary>The signs of the stalls, at the left of the shop.</summary>
public sealed class ShopSideMenu : Component
{
    public InfiniteGridScroll scroll = null!;

    ShopMenu[] menus = [];
    int selectedId;

    /// <param name="shopMenus">The entity's own list, in which it replaces a menu when a newer copy comes.</param>
    public void Setup(ShopMenu[] shopMenus, ShopMenu? selectMenu)
    {
        // Kept by reference, so that the redraw after UpdateShopMenuMessage shows the newer copy
        // without another Setup.
        menus = shopMenus;
        scroll.Setup(menus.Length);
        // Without a selectMenu the first menu is taken. An empty list ends here, so nothing is
        // selected and no message goes out.
        if ((selectMenu ?? menus.FirstOrDefault()) is not { } first)
            return;
        scroll.ScrollToViewIndex(Array.IndexOf(menus, first), isFitToTop: true);
        SelectSideMenu(first.menu_id);
    }

    public void SelectSideMenu(int menuId)
    {
        // Stored before the redraw, because the cells compare their menu's id with it while they
        // are filled.
        selectedId = menuId;
        ScrollRefresh();
        TownBroker.Current.Publish(new UpdateSelectSideMenuMessage(menuId));
    }

    public void ScrollRefresh() => scroll.Refresh();

    protected override void OnCreated()
    {
        scroll.Fill<ShopSideMenuCell>(cell => cell.Setup(menus[cell.Index], menus[cell.Index].menu_id == selectedId));
        this.WhileShown<ClickSideMenuMessage>(TownBroker.Current, message => SelectSideMenu(message.MenuId));
        this.WhileShown<UpdateShopMenuMessage>(TownBroker.Current, _ => ScrollRefresh());
        this.WhileShown<ClosePlayerRankUpEffectMessage>(Broker.Default, _ => ScrollRefresh());
    }
}

public sealed class ShopSideMenuCell : InfiniteGridCell
{
    public CommonBanner banner = null!;
    public Text nameText = null!;

    /// <summary>The lettering that goes with the sign's picture. It makes room for any fact.</summary>
    public Text sloganText = null!;

    public Node goBadge = null!;
    public CommonLock commonLock = null!;
    public float badgeHideDelayDuration = 0.3f;

    ShopMenu? menu;
    bool isSelected;
    IDisposable? badgeHiding;

    public void Setup(ShopMenu shopMenu, bool isChosen)
    {
        // A cell is reused for other menus. A pending hide belongs to the former menu and would
        // otherwise act on the new one's badge.
        if (shopMenu.menu_id != menu?.menu_id)
            badgeHiding?.Dispose();
        (menu, isSelected) = (shopMenu, isChosen);
        nameText.Set(LocalizationText.FromServer(menu.name));
        banner.SetupTextureLoader(
            ResourcePaths.Format(PathType.ShopSideMenuBanner, menu.resource_id, Locale.Current.Language.ToResourceSuffix()));
        banner.Button.SetStateOn(isSelected, isIgnoreEvent: true);
        ShowFacts(menu);
        // While a hide is pending for the same menu the badge is left alone, or a redraw in that
        // moment could put it out early.
        if (!badgeHiding.IsAlive())
            ShowBadge(menu);
    }

    protected override void OnCreated() => banner.Button.OnClickUp.AddListener(() =>
    {
        // A tap on the chosen menu publishes nothing, so its shelf is not set up and scrolled back
        // again.
        if (menu is not null && !isSelected)
            TownBroker.Current.Publish(new ClickSideMenuMessage(menu.menu_id));
    });

    void ShowFacts(ShopMenu shown)
    {
        var isOpen = shown.IsOpen;
        banner.ItemInfoGo.SetActive(false);
        banner.RemainingTimeGo.SetActive(false);
        banner.Button.IsLocked = !isOpen;
        commonLock.Node.SetActive(!isOpen);
        // The player rank goes first: a closed menu that asks for both a rank and a VIP level
        // shows the rank.
        if (!isOpen && shown.HasOpenPlayerRank)
            commonLock.Setup(CommonLock.LockType.PlayerRank, shown.open_player_rank);
        else if (!isOpen)
            commonLock.Setup(CommonLock.LockType.VipRank, shown.open_vip_level);
        // Shown for exactly one useable item. With none or several the panel stays hidden, as set
        // above.
        if (isOpen && shown.useable_items is [var only])
            banner.SetupItemInfo(only.ItemType, only.item_id, only.Possession);
        if (isOpen && shown.HasEndAt)
            banner.SetupRemainingTime(shown.EndAt);
        // Read after the item panel was set up, since its state counts here. An open menu with two
        // useable items and no end gets the slogan; with one item, or with an end, it does not.
        var hasRoom = isOpen && !banner.ItemInfoGo.ActiveSelf && !shown.HasEndAt;
        sloganText.SetOrHide(hasRoom ? LocalizationText.Find($"shop.sign.{shown.resource_id}") : null);
    }

    // The badge of a menu that has just been seen stays for a moment, so that the eye can follow.
    void ShowBadge(ShopMenu shown)
    {
        goBadge.SetActive(ShopBadgeManager.IsBadgeOn(shown));
        if (!isSelected || !goBadge.ActiveSelf || !(shown.is_display_badge_of_new_shop || shown.is_article_update))
            return;
        ShopBadgeManager.SetNextAutoUpdateAt(shown.menu_id, shown.NextAutoUpdateAt);
        // Free articles keep the badge lit, so no timer is started for them. When it fires, the
        // timer reads the cell's menu again, so free articles that came in the meantime keep the
        // badge too.
        if (!shown.has_free_shop_articles)
            badgeHiding = Timers.After(badgeHideDelayDuration, () => goBadge.SetActive(menu!.has_free_shop_articles), Clock.Unscaled)
                .AddTo(this);
    }
}
