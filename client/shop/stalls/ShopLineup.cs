/*
 * Runs the shelf of one shop menu: its buttons, the countdown to its renewal and its articles,
 * shown in one of three scrolls. Setup draws what the menu already holds and requests the detail
 * if it is missing. The response itself is not read here; a changed menu arrives as an
 * UpdateShopMenuMessage, which leads back into Setup if it is the menu on show. Clicks go out as
 * messages on the Town's broker or open another view.
 */
using Korvane.Common;
using Korvane.Common.GlobalMenu;

namespace Korvane.Town.Shop;

/// <summary>The shelf of the selected menu. It fetches the articles when it first shows a menu.</summary>
public sealed class ShopLineup : Component
{
    /// <summary>
    /// Inclusive: four articles still use the large cards, five use the general scroll.
    /// </summary>
    const int MostInLargeCards = 4;

    public InfiniteGridScroll generalLineupScroll = null!;
    public InfiniteGridScroll specialLineupScroll = null!;

    /// <summary>For so few articles that small cards would leave the page bare.</summary>
    public InfiniteGridScroll fewLineupScroll = null!;

    public Text commentText = null!;
    public Countdown remainingTimeUntilLineupUpdate = null!;
    public Text freeLineupUpdateCountText = null!;
    public CommonPushButton lineupUpdateButton = null!;
    public CommonPushButton catalogButton = null!;
    public CommonPushButton chargeRewardButton = null!;
    public CommonPushButton exchangeItemButton = null!;
    public CommonBadge chargeRewardBadge = null!;
    public Node emptyNotice = null!;
    public List<ReplaceArticleAfterSoldOut> advertisementReplaceArticles = [];

    /// <summary>
    /// Menus whose request is still under way, not those already fetched. Success and failure both
    /// remove the id, so the menu can be requested again.
    /// </summary>
    readonly HashSet<int> requestedMenuIds = [];
    ShopMenu menu = new();
    ShopArticleModel[] articleModels = [];

    /// <summary>
    /// Built at first access rather than at construction, when the three public fields are not yet
    /// filled.
    /// </summary>
    InfiniteGridScroll[] Scrolls => field ??= [generalLineupScroll, specialLineupScroll, fewLineupScroll];

    /// <summary>
    /// The two-column type wins whatever the count. Otherwise the result depends on articleModels,
    /// so that has to be set before this is read.
    /// </summary>
    InfiniteGridScroll Scroll => menu.ArticleDisplayType == ShopArticleDisplayType.two_column ? specialLineupScroll
        : articleModels.Length <= MostInLargeCards ? fewLineupScroll : generalLineupScroll;

    public void Setup(ShopMenu shopMenu)
    {
        menu = shopMenu;
        commentText.Set(menu.Comment);
        catalogButton.Node.SetActive(menu.CatalogType is ShopCatalogType.equipment_exclusive or ShopCatalogType.equipment_set);
        chargeRewardButton.Node.SetActive(menu.MenuType == ShopMenuType.shop);
        exchangeItemButton.Node.SetActive(menu.useable_items.Any(item => item.ItemType == ItemType.medal));
        lineupUpdateButton.Node.SetActive(menu.is_article_update);
        ShowRenewal();
        ShowArticles();
        // Comes after the drawing, so the former menu's articles are gone while the request runs.
        if (!menu.HasDetail)
            RequestShopDetail();
    }

    public void RequestShopDetail(Action? done = null)
    {
        // Copied, because another menu may have been selected by the time the answer comes.
        var menuId = menu.menu_id;
        // A second call for the same menu during a request ends here, and its callback is not
        // invoked.
        if (!requestedMenuIds.Add(menuId))
            return;
        this.Send(
            new ShopDetailRequest { menu_id = menuId },
            _ =>
            {
                // Removed before the callback runs, so the callback may request the menu again.
                // After a failure the callback is not called.
                requestedMenuIds.Remove(menuId);
                done?.Invoke();
            },
            onGivenUp: () =>
            {
                requestedMenuIds.Remove(menuId);
                // ShowArticles keeps the notice hidden while the detail is missing, so a failed
                // request has to show it. It goes by the articles of the menu on show at that
                // moment.
                emptyNotice.SetActive(articleModels is []);
            });
    }

    public void ScrollReset() => Scroll.ScrollToTop();

    public void SetChargeRewardBadgeEnable(bool isEnable) => chargeRewardBadge.SetActive(isEnable);

    protected override void OnCreated()
    {
        // The articles and the menu are read when a cell is filled, so registering once serves
        // each later menu.
        foreach (var scroll in Scrolls)
            scroll.Fill<BaseShopLineupCell>(cell => cell.Setup(articleModels[cell.Index].Article, menu.MenuType == ShopMenuType.exchange));
        lineupUpdateButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickLineupUpdateMessage(menu.menu_id)));
        catalogButton.OnClickUp.AddListener(() => ViewDirector.Current.Push(
            "TownMemberCatalogDialog", new TownMemberCatalogDialogProperties { ShopCatalogType = menu.CatalogType }));
        chargeRewardButton.OnClickUp.AddListener(() => ViewDirector.Current.Push("CommonChargeReward"));
        exchangeItemButton.OnClickUp.AddListener(() => ViewDirector.Current.Push(
            "CommonExchangeItems", new CommonExchangeItemsProperties { CategoryType = MedalCategoryType.exchange_item }));
        TownBroker.Current.Subscribe<UpdateShopMenuMessage>(message =>
        {
            // Compared by id, as the message may bring a new object for the same menu. Setup then
            // puts it in place of the old one.
            if (message.Menu.menu_id == menu.menu_id)
                Setup(message.Menu);
        }).AddTo(this);
    }

    void ShowArticles()
    {
        // Must come first: the choice of scroll below depends on the number of articles.
        articleModels = ShopArticleModel.Of(menu.Articles, advertisementReplaceArticles);
        emptyNotice.SetActive(menu.HasDetail && articleModels is []);
        foreach (var scroll in Scrolls)
        {
            scroll.Node.SetActive(scroll == Scroll);
            // The scrolls share one array, so those not chosen are set to zero cells and do not
            // ask for an index beyond its end.
            scroll.Setup(scroll == Scroll ? articleModels.Length : 0);
        }
    }

    void ShowRenewal()
    {
        var renews = menu.is_article_update && menu.IsOpen;
        Node.SetState("renewing", renews);
        // Stopped before the early return, or the former menu's countdown would run on under a
        // menu that does not renew.
        remainingTimeUntilLineupUpdate.Stop();
        if (!renews)
            return;

        remainingTimeUntilLineupUpdate.Start(menu.NextAutoUpdateAt, onEnd: static () => { });
        freeLineupUpdateCountText.Value = LocalizationText.Format(
            menu.RemainingFreeUpdateCount > 0 ? "shop.free_changes" : "shop.free_changes.none",
            menu.RemainingFreeUpdateCount, menu.max_manual_update_count_by_free);
    }
}
