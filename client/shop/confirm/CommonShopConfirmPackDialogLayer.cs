/*
 * Presents a pack or pass and returns the player's decision in a single PopConfirmProperties
 * object. InitializeOnce fills what stays fixed and wires the buttons, while OnLayerAppear sets up
 * the contents, the price or slider, and the wallet bar. A press on buy runs OnClickBuy and its
 * checks, and Confirm then overwrites the answer and closes the dialog. Agreement in the
 * exclusive-equipment dialog arrives through OnLayerResumeFrom and reaches Confirm as well. The
 * closed event hands the answer over.
 */
namespace Korvane.Common.Shop;

/// <summary>Shows a pack or a pass and asks whether to buy it. It checks what it can, and leaves the buying to its caller.</summary>
public sealed class CommonShopConfirmPackDialogLayer : ViewLayer<ConfirmProperties>
{
    public const string ViewName = "CommonShopConfirmPackDialog";

    public CommonUniqueDialog dialog = null!;
    public PackInformation packInformation = null!;
    public PackScroll scroll = null!;
    public ConfirmSlider slider = null!;
    public Price price = null!;

    /// <summary>
    /// Starts as Back, so closing in any way other than through Confirm counts as declining.
    /// </summary>
    readonly PopConfirmProperties answer = new() { ClickButtonType = ViewButtonType.Back };
    /// <summary>
    /// Stays 1 unless the slider changes it.
    /// </summary>
    int purchaseCount = 1;

    IConfirmItemPackInfo Pack => Properties.ItemPackInfo!;
    bool IsPass => Properties.IsMissionPass || Properties.IsStageUpPass;
    /// <summary>
    /// A pass uses Normal1 for its notes, so buying moves to Normal2.
    /// </summary>
    ButtonType BuyButton => IsPass ? ButtonType.Normal2 : ButtonType.Normal1;

    protected override void InitializeOnce()
    {
        answer.ViewName = Properties.ViewName;
        packInformation.Setup(Pack);
        Node.SetState("counted", Properties.IsSlider);
        Node.SetState("pass", IsPass);
        Broker.Default.Subscribe<ClosePlayerRankUpEffectMessage>(_ => UpdatePurchaseButton()).AddTo(this);
        dialog.OnAnswer(BuyButton, OnClickBuy);
        if (IsPass)
            dialog.OnAnswer(ButtonType.Normal1, () => ShopNotices.PushNotes(Pack.NoticeMessage));
        dialog.OnClosed.AddListener(() => this.CloseWithWallet(answer));
        dialog.Open(new(LocalizationText.Get(TitleKey()), Answers()));
    }

    protected override void OnLayerAppear()
    {
        scroll.Setup(Pack);
        if (Properties.IsSlider)
            slider.Setup(Pack, Properties.IsExchange, OnUpdateSlider);
        else
            price.Setup(Pack, purchaseCount);
        UpdatePurchaseButton();
        Broker.Default.Publish(new ActiveWalletBar(
            true, WalletItems(), IsInteractableChargeButton: !Pack.IsRealMoney, IsSpecialCommercialCode: !Properties.IsBackButtonOnly));
    }

    protected override void OnLayerPause() => Broker.Default.Publish(new ActiveWalletBar(IsActive: false));

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The view name is tested too, because another dialog could also come back with Primary.
        // Confirm is called directly, without a second round of checks.
        if (properties is PopCommonDialogProperties { ClickButtonType: ViewButtonType.Primary } agreed
            && agreed.ViewName == EquipmentUtility.EquipmentExclusiveConfirmationDialog)
            Confirm();
    }

    /// <summary>
    /// The order matters: a stage-up pass that can only be closed is titled as benefits even when
    /// it is also an exchange.
    /// </summary>
    string TitleKey() => Properties switch
    {
        { IsStageUpPass: true, IsBackButtonOnly: true } => "ConfirmBenefits",
        { IsExchange: true } => "dialog_title_confirm_trade",
        _ => "dialog_title_confirm_buy",
    };

    ButtonParameters[] Answers()
    {
        if (Properties.IsBackButtonOnly)
            return [ButtonType.Back.Labelled("dialog_button_close")];
        // A mission pass is never worded as a trade, even with IsExchange set; a stage-up pass can
        // be.
        var buy = Properties switch
        {
            { IsMissionPass: true, IsPurchased: true } => "dialog_button_purchased",
            { IsMissionPass: false, IsExchange: true } => "dialog_button_trade",
            _ => "dialog_button_buy",
        };
        ButtonParameters[] answers = [ButtonType.Back.Labelled("dialog_button_cancel"), BuyButton.Labelled(buy)];
        return IsPass ? [.. answers, ButtonType.Normal1.Labelled("Notes")] : answers;
    }

    // For real money, the purse shows what the pack would add to.
    WalletItem[] WalletItems() => Pack.IsRealMoney
        ? [
            .. Pack.ContentItems.Select(item => item.ItemType).Where(type => type.IsOshiOrHime())
                .GroupBy(type => type.IsOshi() ? ItemType.oshi : ItemType.hime).OrderBy(kinds => kinds.Key)
                .Select(kinds => new WalletItem(kinds.Key, isViewPaid: kinds.Any(type => type.IsPaid()))),
        ]
        : Pack.Price is { ItemType: not 0 } cost ? [new(cost.ItemType, cost.ItemId)] : [];

    /// <summary>
    /// For a mission pass only IsPurchased counts; packs and stage-up passes ask CanPurchase.
    /// </summary>
    void UpdatePurchaseButton() => dialog.SetButtonInteractableColorByType(
        BuyButton, Properties.IsMissionPass ? !Properties.IsPurchased : ConfirmUtility.CanPurchase(Pack));

    void OnUpdateSlider(int count)
    {
        // The argument stores the count in the field as well, which is where Confirm later takes
        // it from.
        price.Setup(Pack, purchaseCount = count);
        scroll.UpdatePurchaseCount(count);
    }

    void OnClickBuy()
    {
        // An owned mission pass answers with a toast and the dialog stays open. One not yet owned
        // skips PassesChecks.
        if (Properties is { IsMissionPass: true, IsPurchased: true })
            this.ShowLocalizedToast("AlreadyPurchased");
        else if (Properties.IsMissionPass || PassesChecks())
            Confirm();
    }

    /// <summary>
    /// The equipment test is reached only once the general check has passed, stops at the first
    /// item that fails, and is left out for passes.
    /// </summary>
    bool PassesChecks() => ConfirmUtility.CheckBeforePurchase(Pack, Properties.IsExchange, this)
        && (IsPass || Pack.ContentItems.All(item => EquipmentUtility.CheckEquipmentExclusive(item.ItemType, item.ItemId)));

    void Confirm()
    {
        (answer.ClickButtonType, answer.ConfirmedItemPackInfo) = (ViewButtonType.Primary, Pack);
        // The whole answer is written before Close, since the closed handler passes on this same
        // object. Three chosen on the slider are reported as 3.
        answer.PurchaseCount = IsPass ? 0 : purchaseCount;
        dialog.Close();
    }
}
