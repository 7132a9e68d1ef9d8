/*
 * Turns purchase messages into what the player sees, and holds back the new day and links until it
 * has all been closed. StartPurchase raises the shield; a PurchaseFinishedMessage or
 * CreditCardFailureMessage then shows a notice, or queues the paid orders, and calls EndPurchase.
 * RequestBonus takes the queued orders one at a time, asks the server about each and shows its
 * sheet. The sheets go through Show, which records them so that the Finish routine can wait for
 * them to leave the view stack.
 */
using Korvane.Common.Charge;
using Korvane.Common.Shop;
using Korvane.Town.RealMoneyShop;
using Pellox.Outside;

namespace Korvane.Purchase;

/// <summary>What the player sees of a purchase for real money: the shield, then a sheet for each order, or why there is none.</summary>
public sealed class PurchaseUIHandler : Component
{
    readonly Queue<(FulfillmentItem Item, bool IsCreditCard)> unreported = [];
    readonly List<IView> shown = [];
    readonly Holders reporting = new();
    readonly RoutineSlot finishing = new();
    /// <summary>
    /// Doubles as the processing flag: a purchase counts as under way exactly while this hold
    /// exists.
    /// </summary>
    Hold? nextDay;

    /// <summary>From the first step until its last sheet has closed. The new day and incoming links wait meanwhile.</summary>
    public bool IsPurchaseProcessing
    {
        get => nextDay is not null;
        private set
        {
            // The old hold goes first, so setting true twice still leaves just one to release.
            nextDay?.Dispose();
            nextDay = value ? this.SuppressNextDay() : null;
            ComponentLocator.GetOrNull<DynamicLinkManager>()?.IsPurchaseProcessing = value;
        }
    }

    public void StartPurchase()
    {
        // A wait left from the purchase before would otherwise clear the processing flag in the
        // middle of this one.
        finishing.Stop();
        SetShield(true);
        IsPurchaseProcessing = true;
    }

    /// <summary>Lowers the shield, and finishes once all that there is to tell has been closed.</summary>
    public void EndPurchase()
    {
        SetShield(false);
        finishing.Start(this, Finish());
    }

    public void InitFailedDialog() =>
        Tell("ChargeAlert-InitFailed-Title", LocalizationText.Get("ChargeAlert-InitFailed-Message-GooglePlay"));

    /// <summary>Asks what the next order has brought. One whose request is given up stays first in line.</summary>
    public void RequestBonus()
    {
        // One request runs at a time, so its answer belongs to the head of the queue.
        if (reporting.Any || !unreported.TryPeek(out var next))
            return;
        this.Send(new ChargeProductBonusRequest { order_id = next.Item.OrderId, product_id = next.Item.ProductId }, _ =>
        {
            // Removed only on the answer; TryDequeue because ForgetOrders may have emptied the
            // queue meanwhile.
            unreported.TryDequeue(out var _);
            // Must come before the next request: GetPurchasedContents takes no order ID, so a
            // later answer's contents could not be told from this one's.
            ShowPurchased(next.Item.OrderId, next.IsCreditCard);
            RequestBonus();
        }).Holding(reporting.Hold(this));
    }

    /// <summary>A sign-in brings the balances anew, and may be somebody else's.</summary>
    internal void ForgetOrders()
    {
        unreported.Clear();
        IsPurchaseProcessing = false;
    }

    protected override void OnCreated()
    {
        // The queued orders and the subscriptions must outlast a change of scene.
        Node.SurviveSceneLoads();
        Broker.Default.Subscribe<PurchaseFinishedMessage>(OnPurchaseFinished).AddTo(this);
        Broker.Default.Subscribe<CreditCardFailureMessage>(OnCreditCardFailure).AddTo(this);
    }

    static void SetShield(bool isUp) => ComponentLocator.GetOrNull<PurchasingShield>()?.SetActive(isUp);

    void OnPurchaseFinished(PurchaseFinishedMessage message)
    {
        var (code, transaction) = message;
        switch (code)
        {
            case PurchaseResultCode.Succeeded:
                foreach (var item in transaction?.FulfillmentItems ?? [])
                    unreported.Enqueue((item, transaction!.IsCreditCard));
                RequestBonus();
                break;
            case PurchaseResultCode.Canceled:
                TellOfCancel();
                break;
            case PurchaseResultCode.Unavailable:
                Tell("dialog_title_api_error", LocalizationText.Format("ChargeAlert-Unavailable", (int)code));
                break;
            case PurchaseResultCode.Pending or PurchaseResultCode.PendingExists:
                // The key is built from the enum's name, such as ChargeAlert-PendingExists, so
                // renaming a member needs new text keys.
                Tell("ChargeAlert-Pending-Title", LocalizationText.Get($"ChargeAlert-{code}"));
                break;
            default:
                // Whatever has no case of its own ends here, such as NotInitialized,
                // ProductNotFound or EmptyOrders, and leads back to the title.
                var key = code == PurchaseResultCode.Deferred ? "ChargeAlert-Deferred" : "ChargeAlert-Failed";
                SendToTitle(LocalizationText.Format(key, (int)code));
                break;
        }
        // Comes after RequestBonus and the dialogs, so the wait in Finish already sees the request
        // and the sheets it has to wait for.
        EndPurchase();
    }

    void OnCreditCardFailure(CreditCardFailureMessage message)
    {
        // Other reasons show no notice, but still end the purchase.
        if (message.ReasonCode == CardPageResponse.CancelReason)
            TellOfCancel();
        else if (message.ReasonCode == CardPageResponse.ErrorReason)
            Tell("dialog_title_error", LocalizationText.Get("CreditCardPurchaseError"));
        EndPurchase();
    }

    void TellOfCancel() => Tell("dialog_title_confirm", LocalizationText.Get("PurchasedDialog-Message-Cancel"), mustBeRead: false);

    void Tell(string titleKey, string message, bool mustBeRead = true)
    {
        var notice = ShopNotices.Of(titleKey, message);
        (notice.IsFrontTop, notice.IsLockOpened, notice.IsDisableBgButton) = (true, mustBeRead, mustBeRead);
        Show("CommonDialog", notice);
    }

    void SendToTitle(string message) => Show("CommonDialog", new CommonDialogProperties
    {
        Title = LocalizationText.Get("dialog_title_api_error"),
        Message = message,
        AlertButton = LocalizationText.Get("dialog_button_title"),
        AlertButtonAction = () =>
        {
            // With the wait stopped, Finish will not release the new day, so it is done here
            // before the restart.
            finishing.Stop();
            IsPurchaseProcessing = false;
            BootstrapDirector.ResetApplication();
        },
        Icon = "purse",
        IsFrontTop = true,
        IsLockOpened = true,
        IsDisableBgButton = true,
    });

    void ShowPurchased(string orderId, bool isCreditCard)
    {
        var (name, contents, hasParcels) = EntityRepository.Get<PlatformProductsEntity>().GetPurchasedContents();
        var message = LocalizationText.Format("PurchasedDialog-Message-Charge", name);
        if (isCreditCard)
        {
            Show(TownCreditCardPurchasedLayer.ViewName, new CreditCardPurchasedProperties
            {
                Message = message, PurchasedItems = contents, HasSendToPresentBox = hasParcels, OrderId = orderId,
            });
            return;
        }

        Show(CommonPurchasedDialogLayer.ViewName, new CommonPurchasedDialogProperties
        {
            Title = LocalizationText.Get("PurchasedDialog-Title-Shop"), Message = message, PurchasedItems = contents,
            HasSendToPresentBox = hasParcels,
        });
    }

    void Show(string viewName, Properties properties)
    {
        var view = ViewDirector.Current.CreateView(viewName);
        view.Properties = properties;
        shown.Add(view);
        ViewDirector.Current.Push(view);
    }

    // By the stack, not by callbacks: an error that leads home takes the sheets away without closing them.
    IEnumerator Finish()
    {
        // If a sheet is closed while the next order's request is still out, none is on the stack,
        // but reporting keeps the wait open.
        yield return Wait.Until(() => !reporting.Any && ViewDirector.Current.IsIdle && !shown.Exists(IsOnStack));
        shown.Clear();
        IsPurchaseProcessing = false;
        Broker.Default.Publish(new ClosedPurchaseFinishDialogMessage());

        static bool IsOnStack(IView view) => ViewDirector.Current.Views.Contains(view);
    }
}
