/*
 * Takes card payments through an outside page. StartCardPayment gets a token and opens the page;
 * the orders come back by link or through ResumeCreditCard, and both ways meet in
 * FulfillmentForCreditCard. OnCardFulfilled then has the orders consumed one by one and reports
 * the outcome to OnOuterPurchaseFinished. SentCardOrderIds keeps an order from being sent twice,
 * and IsCardPaymentOpen tells a payment begun here from orders merely taken up again.
 */
using Korvane.Common.Charge;
using Korvane.Network.Apis.Pas;
using Pellox.Outside;

namespace Korvane.Purchase;

// A card is charged on a page of the payment service. The store has no part in it.
public static partial class PurchaseManager
{
    /// <summary>
    /// An id leaves the set only when its fulfilment or consumption is given up, so that it can be
    /// sent again.
    /// </summary>
    static readonly HashSet<string> SentCardOrderIds = [];

    static ProductInfo[] cardProducts = [];

    /// <summary>The player has been sent to the payment page, and has not come back.</summary>
    public static bool IsCardPaymentOpen { get; private set; }

    public static void OpenCreditCardManagement() => new CreditCardSettingTokenRequest { language = Locale.Current.LanguageShort }.ToTask()
        .OnResponse(answer => OpenCreditCardBrowser(answer.purchase_token)).AddToTaskQueue();

    /// <summary>Takes up the orders whose link never reached the game.</summary>
    public static void ResumeCreditCard(Component owner) =>
        owner.Send(new CreditCardTransactionsRequest(),
            answer => FulfillmentForCreditCard(answer.transactions.Select(paid => paid.order_id)));

    /// <summary>Any program can send a link, so each order is sent on once, and the server decides.</summary>
    public static void FulfillmentForCreditCard(IEnumerable<string> orderIds)
    {
        // Add returns false for a known id, so the filter also records: from A, B, A with B
        // already sent, only A remains, once. The spread runs it a single time; a lazy sequence
        // would find nothing on a second pass.
        string[] fresh = [.. orderIds.Where(SentCardOrderIds.Add)];
        if (fresh is [])
            return;

        var request = new CreditCardFulfillRequest
        {
            device_id = AppService.GetDeviceId() ?? "",
            receipts = [.. fresh.Select(id => new CreditCardFulfillRequest.Receipts { order_id = id })],
        };
        request.ToTask().OnResponse(OnCardFulfilled, onGivenUp: () =>
        {
            // Released for another try. GiveUp follows only while a payment is open, so a failed
            // resume does not report the failure of a payment that nobody started.
            SentCardOrderIds.ExceptWith(fresh);
            if (IsCardPaymentOpen)
                GiveUp();
        }).AddToTaskQueue();
    }

    internal static void FailCardPayment(string? reasonCode)
    {
        // A failure link without an open payment is ignored. The flag is cleared before
        // publishing, so a repeated link publishes nothing more.
        if (!IsCardPaymentOpen)
            return;
        IsCardPaymentOpen = false;
        Broker.Default.Publish(new CreditCardFailureMessage(reasonCode));
        Reset();
    }

    static void UpdateCardProducts(Component owner, Action<ProductInfo[]?> callback) =>
        owner.Send(new CreditCardProductsRequest(), answer => callback(cardProducts = [.. answer.products.Select(product => new ProductInfo(
            product.product_id, product.name, product.description, LocalizationText.Format("PriceFormat", product.price), product.currency,
            product.price))]));

    static void StartCardPayment(string productId)
    {
        // Set before the token is requested, so the payment counts as open during that wait too.
        IsCardPaymentOpen = true;
        var request = new CreditCardPurchaseStartRequest
        {
            product_id = productId,
            on_success_callback = Environment.CreditCardSuccessRedirectUrl,
            on_failure_callback = Environment.CreditCardFailureRedirectUrl,
            language = Locale.Current.LanguageShort,
        };
        request.ToTask().OnResponse(answer => OpenCreditCardBrowser(answer.purchase_token), onGivenUp: GiveUp).AddToTaskQueue();
    }

    /// <summary>
    /// The token is escaped because characters such as + or &amp; would change the meaning of the
    /// query string.
    /// </summary>
    static void OpenCreditCardBrowser(string token) => OutsideServices.CardPages.Open(
        new($"{Environment.Current.AppSrvUrl}{CardPageRequest.Route}?purchase_token={Uri.EscapeDataString(token)}"));

    static void OnCardFulfilled(CreditCardFulfillResponse answer)
    {
        IsCardPaymentOpen = false;
        var transaction = CreatFulfillmentTransaction(answer);
        // With no items there is nothing to consume, and the purchase ends as EmptyOrders.
        if (transaction.FulfillmentItems is [])
            OnOuterPurchaseFinished(PurchaseResultCode.EmptyOrders, transaction);
        else
            ConsumeCardOrders(transaction, count: 0);
    }

    /// <param name="count">How many of them have been.</param>
    static void ConsumeCardOrders(FulfillmentTransaction transaction, int count)
    {
        // Calls itself with the next count only after each answer, so the orders are consumed in
        // turn: three orders run with counts 0, 1 and 2, and count 3 reports success.
        var items = transaction.FulfillmentItems;
        if (count == items.Count)
            OnOuterPurchaseFinished(PurchaseResultCode.Succeeded, transaction);
        else
            new CreditCardConsumeRequest { order_id = items[count].OrderId }.ToTask()
                .OnResponse(_ => ConsumeCardOrders(transaction, count + 1), onGivenUp: GiveUpTheRest).AddToTaskQueue();

        // The card's shop lists them again when it next opens.
        void GiveUpTheRest()
        {
            // Orders already consumed stay in the set; the one that failed and those after it are
            // released. If the second of three fails, count is 1: two ids are released and success
            // is reported with the first item alone. At count 0 nothing was consumed, so the whole
            // purchase is given up.
            SentCardOrderIds.ExceptWith(items.Skip(count).Select(item => item.OrderId));
            if (count == 0)
                GiveUp();
            else
                OnOuterPurchaseFinished(PurchaseResultCode.Succeeded, transaction with { FulfillmentItems = [.. items.Take(count)] });
        }
    }
}
