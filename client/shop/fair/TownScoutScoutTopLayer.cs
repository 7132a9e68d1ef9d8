/*
 * Runs the fair's two tabs: offers searched on the server page by page, and the player's own units
 * with their listings. Each tab loads when it is first shown. Later searches follow a change in
 * the tools, a scroll to the end or an offer that is gone, and the units are requested again after
 * one is listed or withdrawn. Clicks arrive as messages on the Town's broker and push dialogs,
 * whose answers come back through OnLayerResumeFrom.
 */
using Korvane.Common.Shop;
using Korvane.Town.Member;

namespace Korvane.Town.Scout;

/// <summary>The Transfer Fair: the board of other troupes' offers, and the player's own performers who could be offered.</summary>
public sealed class TownScoutScoutTopLayer : ViewLayer
{
    public CommonPushButton closeButton = null!;
    public CommonPushButtonGroup unitTabs = null!;
    public SortFilterBar scoutTools = null!;
    public SortFilterBar applicableUnitsTools = null!;
    public ScoutList scoutList = null!;
    public CommonAvatarThumbnailList applicableUnitsList = null!;
    public Text listingCountText = null!;
    public int requestCoolTimeSeconds;
    public int requestUnitCount;

    /// <summary>
    /// Gains an id for each unit listed while the fair is open, and is handed over on closing.
    /// </summary>
    readonly List<int> listedIds = [];
    /// <summary>
    /// Each search takes a hold here, and Any tells the scroll handler that one is still running.
    /// </summary>
    readonly Holders searching = new();
    /// <summary>
    /// Null until the first page has arrived, which Show takes as a tab not yet loaded.
    /// </summary>
    List<ScoutListModel>? offers;
    /// <summary>
    /// Marks where the next page starts, as given by the last reply. Empty means that the search
    /// starts from the beginning, or that scrolling has nothing more to fetch.
    /// </summary>
    MarketplaceLastValue[] lastValues = [];
    MarketplaceSaleInfo[] listings = [];
    List<ApplicableUnitModel>? units;
    ApplicableUnitModel[] shownUnits = [];
    /// <summary>
    /// The token of an offer just lost, kept out of the next reply even if the server still lists
    /// it there; 0 when there is none.
    /// </summary>
    long soldTokenId;
    DateTimeOffset turnedAt;

    public enum TabType { Scout, ApplicableUnit }

    protected override void InitializeOnce()
    {
        closeButton.OnClickUp.AddListener(() => CloseView(new PopTownScoutTopLayerProperties { ListingPlayerSubUnitIds = [.. listedIds] }));
        scoutTools.Initialize(scoutTools.filterView, () => Search(isFirstPage: true));
        scoutTools.MayTurnOrder = MayTurnOrder;
        applicableUnitsTools.Initialize(
            applicableUnitsTools.filterView, ShowUnits,
            filter => UnitSortFilter.ExecuteFilter(units ?? [], filter).Count(), () => units?.Count ?? 0);
        // Cells find their unit by index, so shownUnits must keep the order of the thumbnails
        // given to the list.
        applicableUnitsList.OnCustomizeCellUpdated += (index, cell) => ((ApplicableUnitCell)cell).Setup(shownUnits[index]);
        unitTabs.OnUpdateSelectButton.AddListener(tab => Show((TabType)tab.Index));
        this.WhileOnTop<ApplicableUnitCellClickMessage>(TownBroker.Current, OnClickUnit);
        this.WhileOnTop<ScoutBoardCellClickMessage>(TownBroker.Current, message => OpenDetail(message.ProductId));
        this.WhileOnTop<ScoutBoardAddScrollMessage>(TownBroker.Current, _ =>
        {
            // Without the check for a running search, two requests could go out with the same
            // lastValues and add the same page twice.
            if (lastValues is not [] && !searching.Any)
                Search(isFirstPage: false);
        });
    }

    /// <summary>
    /// Selecting the tab calls Show and so starts the first search, which needs the listener added
    /// in InitializeOnce.
    /// </summary>
    protected override void OnLayerAppearOnce() => unitTabs.SelectedIndex((int)TabType.Scout);

    protected override void OnLayerAppear() =>
        ShopNotices.ShowWalletBar(
            MasterDataManager.Current.MarketplaceRate.Select(rate => new WalletItem(rate.SellPriceItemType, isViewPaid: true)));

    protected override void OnLayerDisappear() => ShopNotices.HideWalletBar();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        switch (properties)
        {
            case TownScoutContractFinishCloseProperties gone:
                soldTokenId = gone.TokenId;
                Search(isFirstPage: true);
                break;
            case PopTownScoutListingConfirmDialogProperties { ListingPlayerSubUnitId: > 0 and var id }:
                listedIds.Add(id);
                RequestUnits();
                break;
            case PopTownScoutListingCancelDialogProperties { IsRefresh: true }:
                RequestUnits();
                break;
        }
    }

    void Show(TabType tab)
    {
        Node.SetState("own", tab == TabType.ApplicableUnit);
        if (tab == TabType.Scout && offers is null)
            Search(isFirstPage: true);
        else if (tab == TabType.ApplicableUnit && units is null)
            RequestUnits();
    }

    bool MayTurnOrder()
    {
        // With a cool time of 3 seconds, a turn at second 10 refuses others up to and including
        // second 13. A refused turn does not move turnedAt, so repeated tries do not lengthen the
        // wait.
        var isDue = ServerDateTime.Now > turnedAt.AddSeconds(requestCoolTimeSeconds);
        if (isDue)
            turnedAt = ServerDateTime.Now;
        else
            this.ShowLocalizationFormatToast("TownScoutScoutTopLayer-04", requestCoolTimeSeconds);
        return isDue;
    }

    void Search(bool isFirstPage)
    {
        // Cleared before the request is built, so the server begins anew and scrolling asks for
        // nothing until the reply brings new values.
        if (isFirstPage)
            lastValues = [];
        var request = new MarketplaceSearchRequest
        {
            filter = ScoutBoardSortFilter.GetMarketplaceFilter(scoutTools.Filter),
            sort_type = (int)ScoutBoardSortFilter.GetMarketplaceSortType(scoutTools.Sort),
            last_values = lastValues,
            limit = requestUnitCount,
        };
        this.Send(request, answer =>
        {
            // Of gives null for a unit without usable game data and OfType drops it, so a page can
            // hold fewer offers than were requested.
            var page = answer.products.Where(product => product.token_id != soldTokenId).Select(ScoutListModel.Of).OfType<ScoutListModel>();
            // The query above runs only when it is spread here, so soldTokenId must keep its value
            // until this line is done; the next statement resets it.
            offers = isFirstPage ? [.. page] : [.. offers!, .. page];
            (lastValues, soldTokenId) = (answer.last_values, 0);
            scoutList.Setup(offers, isResetScrollPosition: isFirstPage);
        }).Holding(searching.Hold(this));
    }

    void OpenDetail(int productId) => this.Send(
        new MarketplaceProductDetailRequest { product_id = productId },
        answer => ViewDirector.Push("TownScoutUnitDetailDialog", new TownScoutUnitDetailDialogProperties
        {
            ProductDetail = answer.product_detail, ScoutListModel = offers!.First(offer => offer.ProductId == productId),
        }),
        error =>
        {
            // For a sold-out offer the board is out of date and is searched again; other errors
            // change nothing here.
            if (error.NameType != ErrorNameType.KorvaneMarketplaceSoldOutError)
                return;
            this.ShowLocalizedToast("NoUnitsFoundErrorMessage");
            Search(isFirstPage: true);
        });

    /// <summary>
    /// Listings and units are replaced together from one reply, so a clicked unit is looked up in
    /// the same listings that its cell was made from.
    /// </summary>
    void RequestUnits() => this.Send(new MarketplaceTopRequest(), answer =>
    {
        (listings, units) = (answer.sale_info_list, ApplicableUnitModel.All(answer.sale_info_list));
        listingCountText.Format(listings.Length, CommonSettingType.listing_unit_max_count.ToValue());
        ShowUnits();
    });

    void ShowUnits()
    {
        var sort = applicableUnitsTools.Sort;
        // Before the first reply units is null, which gives an empty list.
        shownUnits = [.. UnitSortFilter.ExecuteSortFilter(units ?? [], applicableUnitsTools.Filter, sort)];
        // The caption is the total battle points when SortType is 0, and the avatar's name
        // otherwise.
        foreach (var unit in shownUnits)
            unit.ThumbnailModel.SetSortValue(sort.SortType == 0
                ? LocalizationText.Format("format_separator", unit.TotalBattlePoint) : unit.Avatar.Name);
        applicableUnitsList.Setup([.. shownUnits.Select(unit => unit.ThumbnailModel)], units?.Count ?? 0);
    }

    void OnClickUnit(ApplicableUnitCellClickMessage message)
    {
        // A product id found among the listings means that the unit is already on offer, so the
        // click leads to withdrawing it; otherwise it leads to setting a price.
        if (listings.FirstWith(listing => listing.product.id, message.ProductId) is { } listed)
            ViewDirector.Push("TownScoutListingCancelDialog", new TownScoutListingCancelDialogProperties { Product = listed.product });
        else
            ViewDirector.Push(
                "TownScoutListingConfirmDialog", new TownScoutListingConfirmDialogProperties { PlayerSubUnitId = message.PlayerSubUnitId });
    }
}
