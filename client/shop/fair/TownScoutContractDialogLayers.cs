/*
 * Takes a purchase from the question to its end, and lists a performer's earlier trades. The
 * confirm dialog sends the buy request and, on success, gives way to the finish dialog, which
 * closes with the token id of the offer. A sold-out error closes the confirm dialog with the same
 * kind of answer, so the layers below treat both outcomes alike: the detail dialog closes and the
 * board searches again. The history dialog only shows the trades it is handed.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Scout;

/// <summary>Asks before a performer is bought, and buys.</summary>
public sealed class TownScoutContractConfirmDialogLayer : ViewLayer<TownScoutContractConfirmDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ScoutSummary summary = null!;
    public Text contractText = null!;
    public Price himePrice = null!;
    public Node cautionText = null!;

    /// <summary>
    /// Stays null unless the offer turns out to be sold, so a player who merely cancels comes back
    /// to an unchanged detail dialog.
    /// </summary>
    TownScoutContractFinishCloseProperties? answer;

    ScoutListModel Offer => Properties.ScoutListModel!;
    ItemType Currency => Offer.PriceItemType;

    protected override void InitializeOnce()
    {
        summary.Setup(Offer);
        contractText.Format(Currency.ToName(0), Offer.Price, Offer.NftName);
        cautionText.SetActive(Currency.IsOshi());
        dialog.OnAnswer(ButtonType.Normal1, Buy);
        // The answer is read at the moment of closing, so OnError must set it before it calls
        // Close.
        dialog.OnClosed.AddListener(() => CloseView(answer));
        dialog.Open();
    }

    protected override void OnLayerAppear()
    {
        ShopNotices.ShowWalletBar([new(Currency)], hasSellersNotice: true);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, himePrice.SetupCost(Offer.Price, Currency));
    }

    protected override void OnLayerDisappear() => ShopNotices.HideWalletBar();

    void Buy()
    {
        // A balance equal to the price is enough: 500 against 500 goes on, 499 shows the toast and
        // sends nothing.
        if (Currency.ToPossession() < Offer.Price)
        {
            this.ShowLocalizationFormatToast("InsufficientItem", Currency.ToName(0));
            return;
        }

        var request = new MarketplaceBuyRequest
        {
            product_id = Offer.ProductId, price = Offer.Price, sell_price_item_type = (int)Currency,
            current_item_info = new() { type = (int)Currency, quantity = Currency.ToPossession() },
        };
        this.Send(request, OnBought, OnError);
    }

    void OnBought(MarketplaceBuyResponse _)
    {
        EntityRepository.GetOrNull<HomeEntity>()?.CachedOverrideBadgeForPresent(true);
        // The finish dialog takes this layer's place, so its answer goes to the layer that opened
        // this one.
        ViewDirector.Replace("TownScoutContractFinishDialog", new TownScoutContractConfirmDialogProperties { ScoutListModel = Offer });
    }

    void OnError(ErrorData error)
    {
        // Any other error leaves the dialog open with no answer set.
        if (error.NameType != ErrorNameType.KorvaneMarketplaceSoldOutError)
            return;
        this.ShowLocalizedToast("NoUnitsFoundErrorMessage");
        answer = new() { TokenId = Offer.NftId };
        dialog.Close();
    }
}

/// <summary>Tells that the performer is on their way.</summary>
public sealed class TownScoutContractFinishDialogLayer : ViewLayer<TownScoutContractConfirmDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ScoutSummary summary = null!;
    public Text contractText = null!;

    protected override void InitializeOnce()
    {
        var offer = Properties.ScoutListModel!;
        summary.Setup(offer);
        contractText.Format(offer.NftName);
        this.OpenUntilClosed(dialog, new TownScoutContractFinishCloseProperties { TokenId = offer.NftId });
    }
}

/// <summary>The troupes that a performer has been with.</summary>
public sealed class TownScoutContractHistoryDialogLayer : ViewLayer<TownScoutContractHistoryDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;
    public Node notExistComment = null!;

    protected override void InitializeOnce()
    {
        // Trades whose avatar is not in the game data are dropped before the count is taken, so
        // the cells' indexes fit the array and the empty note also appears when none is left.
        var trades = Properties.TradeHistories
            .Select(trade =>
                (Trade: trade, Avatar: MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(trade.sub_unit_avatar_id)))
            .Where(entry => entry.Avatar is not null).ToArray();
        scroll.Fill<HistoryListCell>(cell => cell.Setup(trades[cell.Index].Trade, trades[cell.Index].Avatar!));
        scroll.Setup(trades.Length);
        notExistComment.SetActive(trades is []);
        this.OpenUntilClosed(dialog);
    }
}
