/*
 * Buys a number of one supper, chosen with a slider. OnLayerAppear sets up the price and the
 * slider, and OnClickPurchase sends the order and keeps the response. That response marks the
 * purchase as done: with it, closing the dialog starts the flow that shows the items, and the
 * layer closes itself when it is resumed.
 */
using Korvane.Common;

namespace Pellox.Town.Backstage;

public sealed class TownBackstageBuyConfirmDialogLayer : ViewLayer<TownBackstageBuyConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Korvane.Town.Shop.ShopConfirmContents contents = null!;
    public AmountSlider amount = null!;
    public int maxPurchaseCount = 99;

    BackstageBoxLunchBuyResponse? response;

    BackstageBoxLunchData? Lunch => MasterDataManager.Current.BackstageBoxLunch.FirstOrDefaultWithErrorLog(Properties.BoxLunchId);

    protected override void InitializeOnce()
    {
        dialog.OnAnswer(ButtonType.Normal1, OnClickPurchase);
        dialog.OnClosed.AddListener(OnClosed);
        dialog.Open();
    }

    protected override void OnLayerAppear()
    {
        if (response is not null || Lunch is not { } lunch)
            return;
        Broker.Default.Publish(
            new ActiveWalletBar(IsActive: true, [new(lunch.NeedsItemType, lunch.NeedsItemId)], IsSpecialCommercialCode: true));
        contents.Setup(lunch);
        // How many the player can pay for: 250 held at a price of 40 gives 6. A price of 0 is
        // taken as 1 to avoid dividing by zero.
        var payable = lunch.NeedsItemType.ToPossession(lunch.NeedsItemId) / Math.Max(1, lunch.NeedsItemQuantity);
        // At least 1 even if nothing can be paid for; the shortage check then marks the button.
        var most = Math.Clamp(payable, 1, maxPurchaseCount);
        // Keeps the amount chosen earlier when the layer appears again, cut to the new maximum.
        amount.Setup(most, Math.Min(amount.Value, most), OnCountChanged);
        OnCountChanged(amount.Value);
    }

    protected override void OnLayerDisappear() => Broker.Default.Publish(new ActiveWalletBar(IsActive: false));

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (response is not null)
            CloseViewWhenOnTop();
    }

    void OnCountChanged(int count)
    {
        contents.UpdatePurchaseCount(count);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, !contents.IsShortage());
    }

    void OnClickPurchase()
    {
        // The cast makes the product a long, so a high price times the amount doesn't overflow an
        // int.
        if (Lunch is not { } lunch || !this.CanAfford(lunch.NeedsItemType, (long)lunch.NeedsItemQuantity * amount.Value, lunch.NeedsItemId))
            return;
        this.Send(new BackstageBoxLunchBuyRequest { box_lunch_id = lunch.Id, quantity = amount.Value }, bought =>
        {
            // Kept before closing, because OnClosed reads it to choose its way.
            response = bought;
            dialog.Close();
        });
    }

    void OnClosed()
    {
        if (response is null)
            CloseView();
        else
            ItemDialogUtility.StartGetFlow(response.updated_items, "galley.bought", "galley.bought.line", response.converted_items);
    }
}
