/*
 * Shows one of the player's own offers and asks the server to withdraw it. IsRefresh turns true
 * when the offer is withdrawn or found already sold, and the fair then requests its units again.
 */
namespace Korvane.Town.Scout;

/// <summary>Takes an offer back.</summary>
public sealed class TownScoutListingCancelDialogLayer : ViewLayer<TownScoutListingCancelDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ScoutSummary summary = null!;

    readonly PopTownScoutListingCancelDialogProperties answer = [];

    protected override void OnLayerAppearOnce()
    {
        // With no avatar data there is nothing to show, so the layer closes with IsRefresh still
        // false.
        if (ScoutListModel.Of(Properties.Product!) is not { } offer)
        {
            CloseViewWhenOnTop(answer);
            return;
        }

        summary.Setup(offer);
        dialog.OnAnswer(
            ButtonType.Normal1, () => this.Send(new MarketplaceCancelRequest { product_id = offer.ProductId }, OnWithdrawn, OnError));
        this.OpenUntilClosed(dialog, answer);
    }

    void OnWithdrawn(MarketplaceCancelResponse _)
    {
        // Set before Close, as the layer closes with this object.
        answer.IsRefresh = true;
        this.ShowLocalizedToast("TownScoutListingCancelDialogLayer-02");
        dialog.Close();
    }

    // Sold meanwhile: there is nothing left to ask about, and the list below is out of date.
    void OnError(ErrorData error)
    {
        if (error.NameType != ErrorNameType.KorvaneMarketplaceAlreadySoldError)
            return;
        answer.IsRefresh = true;
        this.ShowToast(error.Message);
        dialog.Close();
    }
}
