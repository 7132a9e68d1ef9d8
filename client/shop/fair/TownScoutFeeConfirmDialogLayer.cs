/*
 * Works out the fee and the proceeds for a price chosen in the dialog below, and sends the listing
 * request. The rate is found by the currency in the properties. On success the unit's id goes into
 * the answer, and a positive id makes the price dialog close as well and hand it on to the fair.
 */
using Korvane.Common.Shop;
using Korvane.Town.Member;

namespace Korvane.Town.Scout;

/// <summary>Shows the fee and what will be left of the price, and offers the performer.</summary>
public sealed class TownScoutFeeConfirmDialogLayer : ViewLayer<TownScoutFeeConfirmDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Price listingPrice = null!;
    public Text feeLabelText = null!;
    public Price fee = null!;
    public Text proceedsLabelText = null!;
    public Price proceeds = null!;

    /// <summary>
    /// OpenUntilClosed receives this object before anything is sent, so OnListed fills it in place
    /// rather than making a new one.
    /// </summary>
    readonly PopTownScoutListingConfirmDialogProperties answer = [];

    /// <summary>
    /// First throws if no rate has this currency.
    /// </summary>
    MarketplaceRateData Rate => MasterDataManager.Current.MarketplaceRate.First(rate => rate.SellPriceItemType == Properties.ItemType);
    int Fee => Rate.FeeOn(Properties.Price);

    protected override void InitializeOnce()
    {
        listingPrice.Setup(Properties.Price, Properties.ItemType, isRoundValue: false);
        feeLabelText.Set(Rate.FeePercent);
        fee.Setup(Fee, Properties.ItemType, isRoundValue: false);
        proceedsLabelText.Set(Rate.SaleProfitItemType.ToName(0));
        // A price of 1000 with a fee of 50 shows 950, labelled in the rate's profit currency.
        proceeds.Setup(Properties.Price - Fee, Rate.SaleProfitItemType, isRoundValue: false);
        dialog.OnAnswer(ButtonType.Normal1, () => Sell(isConfirmed: false));
        this.OpenUntilClosed(dialog, answer);
    }

    protected override void OnLayerAppear() => ShopNotices.ShowWalletBar([new(Properties.ItemType)]);

    protected override void OnLayerDisappear() => ShopNotices.HideWalletBar();

    void Sell(bool isConfirmed)
    {
        var request = new MarketplaceSellRequest
        {
            sell_player_sub_unit_id = Properties.PlayerSubUnitId, sell_price = Properties.Price,
            rate_id = Rate.Id, display_fee = Fee, is_confirmed = isConfirmed,
        };
        // The error handler is given a retry that sends the same request with is_confirmed set.
        this.Send(request, OnListed, error => this.ErrorHandleForUnitInDeck(error.NameType, () => Sell(isConfirmed: true)));
    }

    void OnListed(MarketplaceSellResponse _)
    {
        answer.ListingPlayerSubUnitId = Properties.PlayerSubUnitId;
        this.ShowLocalizedToast("TownScoutFeeConfirmDialogLayer-04");
        dialog.Close();
    }
}
