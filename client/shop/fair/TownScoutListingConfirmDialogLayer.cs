/*
 * Lets the player pick a currency and type a price for one of their units, then opens the fee
 * dialog. Choosing a currency sets rate, ValidPrice tests the typed text against it, and
 * CheckPrice turns the result into the button's colour and the error note. The listing request is
 * sent by the fee dialog, whose answer closes this one too.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Scout;

/// <summary>Asks for the currency and the price at which a performer is offered.</summary>
public sealed class TownScoutListingConfirmDialogLayer : ViewLayer<TownScoutListingConfirmDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public ScoutSummary summary = null!;
    public Text battlePointText = null!;
    public CommonPushButtonGroup currencyGroup = null!;
    public List<CurrencyInfo> currencies = [];
    public CommonTextField priceNumberTextField = null!;
    public Text lowestPriceText = null!;
    public Node invalidValueComment = null!;

    /// <summary>Covers the field until a currency is chosen.</summary>
    public CommonPushButton noSelectCurrencyButton = null!;

    /// <summary>
    /// Null until a currency is chosen, and until then no price is valid.
    /// </summary>
    MarketplaceRateData? rate;

    /// <summary>
    /// Null for text that does not parse as an int, such as an empty field or 3000000000, and for a
    /// number that the rate refuses.
    /// </summary>
    int? ValidPrice => int.TryParse(priceNumberTextField.InputText, out var price) && rate?.Allows(price) == true ? price : null;

    protected override void InitializeOnce()
    {
        var unit = EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(Properties.PlayerSubUnitId)!;
        summary.Setup(new AvatarThumbnailModel(unit), unit.SubUnitAvatar!.Name, unit.character.token_id);
        battlePointText.Set(unit.character.total_battle_point);
        // The button's index picks the currency, so the buttons and the list must be in the same
        // order.
        currencyGroup.OnUpdateSelectButton.AddListener(button => Choose(currencies[button.Index].CurrencyData));
        noSelectCurrencyButton.OnClickUp.AddListener(AskForCurrency);
        priceNumberTextField.InputField.ValueChanged.AddListener(() => CheckPrice(isFinished: false));
        priceNumberTextField.InputField.EditEnded.AddListener(() => CheckPrice(isFinished: true));
        dialog.OnAnswer(ButtonType.Normal1, OpenFee);
        this.OpenUntilClosed(dialog);
        CheckPrice(isFinished: false);
    }

    protected override void OnLayerAppear() =>
        ShopNotices.ShowWalletBar(currencies.Select(currency => new WalletItem(currency.CurrencyData.SellPriceItemType)));

    protected override void OnLayerDisappear() => ShopNotices.HideWalletBar();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // An id of 0 comes from a fee dialog closed without a listing; this dialog then stays
        // open.
        if (properties is PopTownScoutListingConfirmDialogProperties { ListingPlayerSubUnitId: > 0 })
            CloseView(properties);
    }

    void AskForCurrency() => this.ShowLocalizedToast("TownScoutListingConfirmDialogLayer-03");

    void Choose(MarketplaceRateData chosen)
    {
        rate = chosen;
        noSelectCurrencyButton.Node.SetActive(false);
        // An upper limit of 0 means none is named: limits of 100 and 0 use the "least" text, 100
        // and 5000 the "between" text.
        lowestPriceText.Value = LocalizationText.Format(
            rate.SellPriceUpperLimit == 0 ? "fair.price.least" : "fair.price.between", rate.SellPriceLowerLimit, rate.SellPriceUpperLimit);
        // A price typed for an earlier currency is judged at once against the new rate, while an
        // empty field brings up no error note.
        CheckPrice(isFinished: priceNumberTextField.InputText is not "");
    }

    void CheckPrice(bool isFinished)
    {
        // The note appears only when editing has finished, a currency is chosen and the price is
        // not valid, so it stays away during typing.
        invalidValueComment.IsConcealed = !isFinished || rate is null || ValidPrice is not null;
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, ValidPrice is not null);
    }

    void OpenFee()
    {
        CheckPrice(isFinished: true);
        // With a currency but no valid price nothing opens, and CheckPrice has just shown the
        // note.
        if (rate is null)
            AskForCurrency();
        else if (ValidPrice is { } price)
        {
            ViewDirector.Push("TownScoutFeeConfirmDialog", new TownScoutFeeConfirmDialogProperties
            {
                Price = price, ItemType = rate.SellPriceItemType, PlayerSubUnitId = Properties.PlayerSubUnitId,
            });
        }
    }
}

/// <summary>Names one of the currencies in which performers are sold.</summary>
public sealed class CurrencyInfo : Component
{
    public int marketplaceRateId;
    [Below] public Text nameText = null!;
    [Below] public CommonItemIcon? image;

    /// <summary>
    /// First throws if marketplaceRateId matches no rate.
    /// </summary>
    public MarketplaceRateData CurrencyData => MasterDataManager.Current.MarketplaceRate.First(rate => rate.Id == marketplaceRateId);

    protected override void OnCreated()
    {
        nameText.SetDirectText(CurrencyData.SellPriceItemType.ToName(0));
        image?.Setup(CurrencyData.SellPriceItemType, 0);
    }
}
