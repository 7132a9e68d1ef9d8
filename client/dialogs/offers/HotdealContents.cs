/*
 * Fills one panel with the current offer and takes its purchase from the button to the reward
 * dialog. A press pushes the confirmation view, tagged with the offer's id; the purchase request
 * goes out only when a yes with that same tag comes back through the resume message. Success
 * withdraws the offer and then shows what was gained. The next day and rank-up notices are held
 * back from the request until the release step runs.
 */
using Korvane.Common.GlobalMenu;
using Korvane.Common.Shop;
using Pellox.Town;

namespace Korvane.Common;

/// <summary>One offer: what it holds, what it costs and when it ends. It carries out the purchase.</summary>
public sealed class HotdealContents : Component
{
    const int BannerNumber = 1;

    public WalletContents walletContents = null!;
    public Text title = null!;
    public UITextureLoader textureLoader = null!;
    public List<CommonItemListCell> bonusItems = [];
    public Countdown remaining = null!;
    public CommonPriceLarge price = null!;
    public CommonPushButton purchaseButton = null!;
    public CommonPushButton specialCommercialCodeButton = null!;

    /// <summary>
    /// Holds the running request; while it does, the presenter refuses to close and a second
    /// purchase is turned away.
    /// </summary>
    readonly Holders buying = new();
    HotdealHotdealProduct offer = new();
    IDisposable? quiet;
    Action? finishPurchasedAction;

    public bool IsProcessing => buying.Any;
    /// <summary>
    /// The end moment itself already counts as expired.
    /// </summary>
    public bool IsExpired => offer.EndAt <= ServerDateTime.Now;
    /// <summary>
    /// Holding 30 against a price of 50 is short; holding exactly 50 is not.
    /// </summary>
    public bool IsShortagePayment => Currency.ToPossession(CurrencyId) < offer.payment_item.quantity;

    ItemType Currency => (ItemType)offer.payment_item.item_type;
    int CurrencyId => offer.payment_item.item_id;
    /// <summary>
    /// Goes out as the confirmation's OrderViewName and comes back in its answer, which ties the
    /// answer to this offer.
    /// </summary>
    string Tag => offer.Id.ToString();

    /// <summary>
    /// Runs again for each offer on the same panel, so it must overwrite whatever the last one
    /// left. The action is called once the offer is bought, or refused as already bought.
    /// </summary>
    public void Setup(HotdealHotdealProduct deal, Action purchasedAction)
    {
        (offer, finishPurchasedAction) = (deal, purchasedAction);
        title.Set(offer.Comment);
        textureLoader.Show(PathType.HotdealTopImage, BannerNumber);
        foreach (var (index, slot) in bonusItems.Index())
        {
            // With three slots and two items, the third slot is switched off; a later offer with
            // three items switches it on again.
            slot.Node.SetActive(index < offer.HotdealItems.Length);
            if (slot.Node.ActiveSelf)
                slot.Setup(offer.HotdealItems[index].ToCommonItemListContent());
        }
        if (offer.HotdealItems.Length > bonusItems.Count)
            Log.Warning($"Only {bonusItems.Count} of the things in offer {offer.hotdeal_id} can be shown.");
        walletContents.UpdateWallets(isActive: true, [new(Currency, CurrencyId)]);
        // Redraws at the end of the offer, so that the purchase button changes colour without a
        // press.
        remaining.Start(offer.EndAt, onEnd: ShowPrice);
        ShowPrice();
        SeType.HotDeal.Play();
    }

    protected override void OnCreated()
    {
        purchaseButton.OnClickUp.AddListener(AskToBuy);
        specialCommercialCodeButton.OnClickUp.AddListener(() =>
            ComponentLocator.Get<TownDirector>().OpenSpecialCommercialTransaction(isFrontTopCanvas: true, isHideWalletBar: false));
        // A changed possession can turn a shortage into enough, or the reverse, so the price is
        // drawn again while the panel is visible.
        Broker.Default.Receive<UpdatePlayerEntityMessage>().Where(_ => Node.ActiveInHierarchy).Subscribe(_ => ShowPrice()).AddTo(this);
        Broker.Default.Subscribe<ViewLayerQueueEmptyMessage>(_ => Release()).AddTo(this);
        Broker.Default.Subscribe<OnLayerResumeWithPropertiesMessage>(message =>
        {
            // A no, or an answer to a question that something else asked, has to be ignored here.
            if (message.Properties is PopConsumptionConfirmProperties { IsSelectedExecution: true } answer && answer.OrderViewName == Tag)
                Buy();
        }).AddTo(this);
    }

    void ShowPrice()
    {
        price.Setup(Currency, CurrencyId, offer.payment_item.quantity, IsShortagePayment);
        purchaseButton.SetColor(!IsExpired && !IsShortagePayment);
    }

    bool IsStillOn()
    {
        // Tells the player itself, so callers only need to stop.
        if (IsExpired)
            this.ShowLocalizedToast("Hotdeal-EndToast");
        return !IsExpired;
    }

    void AskToBuy()
    {
        if (!IsStillOn())
            return;
        var payment = offer.PaymentItem;
        ViewDirector.Current.Push(ConsumptionConfirmProperties.ViewName, new ConsumptionConfirmProperties
        {
            ItemType = Currency,
            ItemId = payment.item_id,
            Quantity = payment.quantity,
            Title = LocalizationText.Get("dialog_title_confirm_buy"),
            Message = LocalizationText.Format(
                "Hotdeal-ConsumptionConfirmDialog-Message", Currency.ToName(payment.item_id), payment.quantity),
            ButtonText = LocalizationText.Get("dialog_button_buy"),
            EndAt = offer.EndAt,
            OrderViewName = Tag,
        });
    }

    void Buy()
    {
        // The offer may have run out while the question was open, so the time is checked again. It
        // comes last, so the toast appears only if the other two checks pass.
        if (IsProcessing || !Node.ActiveInHierarchy || !IsStillOn())
            return;
        // A new day or rank waits until the player has seen what was bought.
        quiet ??= Disposable.Combine(this.SuppressNextDay(), this.SuppressRankUp());
        var request = new HotdealBuyRequest
        {
            player_hotdeal_history_id = offer.Id,
            consume_item_info = new() { type = (int)Currency, id = CurrencyId, quantity = offer.payment_item.quantity },
            current_item_info = new() { type = (int)Currency, id = CurrencyId, quantity = Currency.ToPossession(CurrencyId) },
        };
        this.Send(request, ShowPurchase, OnRefused, Release).Holding(buying.Hold(this));
    }

    void ShowPurchase(HotdealBuyResponse answer)
    {
        // The panel closes before the reward view is created. The offer field keeps its value, so
        // the currency can still be read below.
        Withdraw();
        var view = ViewDirector.Current.CreateView(CommonPurchasedDialogLayer.ViewName);
        view.Properties = new CommonPurchasedDialogProperties
        {
            Title = LocalizationText.Get("PurchasedDialog-Title-Shop"),
            Message = LocalizationText.Format("PurchasedDialog-Message-Shop", LocalizationText.Get("PurchasedHotdealTitle"), 1),
            PurchasedItems = [.. answer.updated_items.Where(item => item.Gain > 0).Select(item => item.ToCommonItemListContent())],
            WalletItems = [new(Currency, CurrencyId)],
        };
        ItemDialogUtility.StartGetFlow(view, answer.updated_items, answer.converted_items, null, null, null);
    }

    void OnRefused(ErrorData error)
    {
        // Only an offer that was already bought is withdrawn; after any other error it stays up.
        if (error.NameType != ErrorNameType.KorvaneHotdealPurchasedError)
            return;
        this.ShowLocalizedToast("Hotdeal-EndToast");
        Withdraw();
    }

    void Release()
    {
        // Clearing the field lets the next purchase take new holds, and makes a repeated call do
        // nothing.
        quiet?.Dispose();
        quiet = null;
    }

    void Withdraw()
    {
        EntityRepository.Get<HotdealEntity>().Purchased(offer.Id);
        finishPurchasedAction?.Invoke();
    }
}
