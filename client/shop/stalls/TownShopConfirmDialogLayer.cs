/*
 * Asks the player to confirm one article and closes with a PopShopConfirmProperties that tells
 * whether to buy and how many. Nothing is bought here: the shop screen reads the answer when it
 * resumes and sends the request. InitializeOnce builds the dialog from the offer in Properties,
 * and OnLayerAppear brings prices, slider and button up to date. The buy button passes the checks
 * of OnClickBuy before Confirm marks the answer and closes.
 */
using Korvane.Common;
using Korvane.Common.Shop;

namespace Korvane.Town.Shop;

/// <summary>Asks before an article is bought: with all its prices if it has several, and else with a count.</summary>
public sealed class TownShopConfirmDialogLayer : ViewLayer<ShopConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ShopConfirmContents contents = null!;
    public ConfirmSlider slider = null!;
    public CommonPushButton priceRateButton = null!;

    /// <summary>
    /// Handed back however the dialog is closed. The count stays 1 for an article with several
    /// prices, as no slider is set up for it.
    /// </summary>
    readonly PopShopConfirmProperties answer = new() { PurchaseCount = 1 };

    ShopConfirmArticle Offer => Properties.ConfirmArticle!;
    ShopArticle Article => Offer.Article;
    bool IsMultiplePrice => Article.payment_items.Length > 1;

    protected override void InitializeOnce()
    {
        answer.Article = Article;
        contents.Setup(Offer);
        slider.Node.SetActive(!IsMultiplePrice);
        // Shown only if there is a table of prices, on which OpenPriceList relies when it spreads
        // PriceVariations.
        priceRateButton.Node.SetActive(!IsMultiplePrice && Article.PriceVariations is not null);
        priceRateButton.OnClickUp.AddListener(OpenPriceList);
        // A new rank can change whether the article may be bought, so the button is judged again.
        Broker.Default.Subscribe<ClosePlayerRankUpEffectMessage>(_ => UpdatePurchaseButton()).AddTo(this);
        dialog.OnAnswer(ButtonType.Normal1, OnClickBuy);
        // Cancelling and buying leave by this one path; only IsClickPurchaseButton tells them
        // apart.
        dialog.OnClosed.AddListener(() => CloseView(answer));
        dialog.Open(new(
            LocalizationText.Get(Offer.IsExchange ? "dialog_title_confirm_trade" : "dialog_title_confirm_buy"),
            [ButtonType.Back.Labelled("dialog_button_cancel"),
                ButtonType.Normal1.Labelled(Offer.IsExchange ? "dialog_button_trade" : "dialog_button_buy")]));
    }

    protected override void OnLayerAppear()
    {
        ShopNotices.ShowWalletBar(
            Article.payment_items.Select(paid => new WalletItem(paid.ItemType, paid.item_id)), hasSellersNotice: true);
        contents.UpdatePrices();
        if (!IsMultiplePrice)
            slider.Setup(Offer, Offer.IsExchange, count => contents.UpdatePurchaseCount(answer.PurchaseCount = count));
        UpdatePurchaseButton();
    }

    protected override void OnLayerDisappear() => ShopNotices.HideWalletBar();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The consent to an exclusive piece of equipment arrives here. The view's name is compared
        // as well, so that the primary button of some other common dialog does not buy the
        // article.
        if (properties is PopCommonDialogProperties { ClickButtonType: ViewButtonType.Primary } agreed
            && agreed.ViewName == EquipmentUtility.EquipmentExclusiveConfirmationDialog)
            Confirm();
    }

    void UpdatePurchaseButton() => dialog.SetButtonInteractableColorByType(ButtonType.Normal1, ConfirmUtility.CanPurchase(Offer));

    void OnClickBuy()
    {
        // The equipment is looked at only after the purchase checks have passed. If that second
        // check returns false, nothing is confirmed yet, and the purchase can still go on through
        // OnLayerResumeFrom.
        if (ConfirmUtility.CheckBeforePurchase(Offer, Offer.IsExchange, this)
            && EquipmentUtility.CheckEquipmentExclusive(Article.RewardItemType, Article.RewardItem.id))
            Confirm();
    }

    void Confirm()
    {
        // Has to be set before the dialog closes, because closing hands the answer over.
        answer.IsClickPurchaseButton = true;
        dialog.Close();
    }

    void OpenPriceList() => ViewDirector.Push("CommonAddCountPriceListDialog", new CommonAddCountPriceListDialogProperties
    {
        AddCountMasterData = [.. Article.PriceVariations!],
        AddedCount = Article.total_purchased_quantity,
        TitleLocalization = "shop.prices",
        AddCountRangeTitleLocalization = "shop.prices.range",
        AddedCountTitleLocalization = "shop.prices.bought",
        IsInteractableChargeButton = true,
    });
}
