/*
 * Runs a real-money purchase between the store module, the fulfilment server and the purchase UI.
 * Purchase raises the UI's shield and hands the product to the module or to the card payment. Paid
 * orders come back through PurchaseResultListener, go to the server in FulfillmentCallback, and
 * its answer returns to the module, which consumes them. The outcome is published as a
 * PurchaseFinishedMessage, which PurchaseUIHandler hears. The store must have started before its
 * products can be updated or bought. The state is static and is emptied on MainLoop.Resetting.
 */
using Korvane.Common.Charge;
using Korvane.Network.Apis.Pas;
using Pellox.Outside;
using Thandry.Services.Logs;

namespace Korvane.Purchase;

/// <summary>A purchase for real money: from the store's receipt to the payment service, and back to be consumed.</summary>
public static partial class PurchaseManager
{
    const string LogTag = "cs.PurchaseModule";

    /// <summary>
    /// One request waits at a time: a newer UpdateProducts replaces the owner and callback kept
    /// here, and the listener empties the slot when the store answers.
    /// </summary>
    static (Component Owner, Action<ProductInfo[]?> Callback)? waitingForProducts;

    /// <summary>
    /// Setting Module and PurchaseLogger to null makes their getters build new ones at the next
    /// use, so the old store state is not carried over.
    /// </summary>
    static PurchaseManager() => MainLoop.Resetting += () =>
    {
        (Module, PurchaseLogger, waitingForProducts, cardProducts, IsCardPaymentOpen) = (null!, null!, null, [], false);
        SentCardOrderIds.Clear();
    };

    public static PurchaseUIHandler PurchaseUIHandler => ComponentLocator.Get<PurchaseUIHandler>();

    static PurchaseModuleManager Module { get => field ??= new(OutsideServices.Store, new PurchaseResultListener()); set; }
    static ClientLogsPurchaseLogger PurchaseLogger { get => field ??= new(Environment.LogModulePurchaseUrl); set; }

    /// <summary>At each sign-in. A store that has started is left as it is.</summary>
    public static void Initialize(IReadOnlyList<string> productList)
    {
        PurchaseUIHandler.ForgetOrders();
        ComponentLocator.Get<CreditCardBrowserRedirectHandler>();
        if (!Module.IsInitialized)
            Module.Init(productList);
    }

    /// <summary>Asks the store for its prices. The callback is not called if its owner has gone, or the store never started.</summary>
    public static void UpdateProducts(
        Component owner, IReadOnlyList<string> productList, Action<ProductInfo[]?> callback, bool isCreditCard = false)
    {
        if (isCreditCard)
            UpdateCardProducts(owner, callback);
        else if (productList.Any(string.IsNullOrEmpty))
        {
            // Null tells the caller that the store was not asked, while an answer without products
            // arrives as an empty array.
            Log.Error("商品情報の存在しない更新処理を行おうとしています。");
            callback(null);
        }
        else if (!Module.IsInitialized)
            PurchaseUIHandler.InitFailedDialog();
        else
        {
            // The answer replaces the whole catalogue, and a screen further down still needs its part of it.
            var products = EntityRepository.Get<PlatformProductsEntity>();
            products.AddProductIdIfNone(productList);
            // Kept before the request goes out, so that an answer arriving within the call still
            // finds its callback.
            waitingForProducts = (owner, callback);
            Module.UpdateProducts(products.ProductIdsAll);
        }
    }

    public static void Purchase(string productId, string accountId, bool isCreditCard)
    {
        // Comes first because the module may refuse within the call, and the end that follows has
        // to find the shield already up.
        PurchaseUIHandler.StartPurchase();
        if (isCreditCard)
            StartCardPayment(productId);
        else
            Module.Purchase(productId, accountId);
    }

    /// <summary>Takes up what was paid for and never brought to its end.</summary>
    public static void Resume()
    {
        PurchaseUIHandler.RequestBonus();
        Module.Resume();
    }

    public static void Reset() => Module.Reset();

    // An order whose fulfilment is given up stays with the store, which delivers it again.
    static void FulfillmentCallback(Receipt[] receipts)
    {
        Log.Info("課金処理 fulfillment 開始");
        var request = new GooglePlayFulfillRequest
        {
            device_id = AppService.GetDeviceId() ?? "",
            receipts = [.. receipts.Select(receipt => new GooglePlayFulfillRequest.Receipt
            {
                currency = receipt.Currency ?? "", price = receipt.Price,
                signature = receipt.Order.Signature, signed_data = receipt.Order.SignedData,
            })],
        };
        request.ToTask().OnResponse(answer => Module.FinishFulfillment(CreatFulfillmentTransaction(answer)), onGivenUp: GiveUp)
            .AddToTaskQueue();
    }

    /// <summary>
    /// Nothing is published on this path, so it undoes the purchase itself: Reset clears the
    /// running flag, without which later purchases and resumes would be refused, and EndPurchase
    /// lowers the shield.
    /// </summary>
    static void GiveUp()
    {
        IsCardPaymentOpen = false;
        Reset();
        ComponentLocator.GetOrNull<PurchaseUIHandler>()?.EndPurchase();
    }

    /// <summary>
    /// Orders answered as duplicated stay in the list with their flag set, because they too must be
    /// consumed or the store would deliver them again.
    /// </summary>
    static FulfillmentTransaction CreatFulfillmentTransaction(IFulfillResponse response) => new(
        response.CurrentCoins,
        [
            .. response.SucceededOrders.Select(
                order => new FulfillmentItem(order.product_id, order.order_id, order.additional_coins, false)),
            .. response.DuplicatedOrders.Select(
                order => new FulfillmentItem(order.product_id, order.order_id, order.additional_coins, true)),
        ],
        IsCreditCard: response is CreditCardFulfillResponse);

    static void OnOuterPurchaseFinished(PurchaseResultCode code, FulfillmentTransaction? transaction)
    {
        Log.Info($"課金処理 購入終了 : resultCode:{code}");
        foreach (var item in transaction?.FulfillmentItems ?? [])
        {
            Log.Info($"課金結果 ProductId[{item.ProductId}], IsDuplicated[{item.IsDuplicated}]");
            // The price comes from the list the order was bought from; a product no longer in it
            // is tracked with price 0 and no currency.
            var product = transaction!.IsCreditCard
                ? cardProducts.FirstWith(listed => listed.Id, item.ProductId) : Module.GetProduct(item.ProductId);
            AttributionEventTracker.SendPurchaseEvent(
                item.ProductId, item.OrderId, (decimal)(product?.Price ?? 0), product?.Currency ?? "");
        }
        Broker.Default.Publish(new PurchaseFinishedMessage(code, transaction));
    }

    sealed class PurchaseResultListener : IPurchaseResultListener
    {
        public void OnInitResult(InitResultCode code) =>
            Engine.Log.Info(code == InitResultCode.Succeeded ? "課金処理 初期化成功" : $"課金処理 初期化失敗: {code}");

        public void OnUpdateProductsResults(UpdateProductResultCode code, ProductInfo[] products)
        {
            (var waiting, waitingForProducts) = (waitingForProducts, null);
            // The slot is already empty when the callback runs, so the callback may ask for
            // products again. A failed update also ends here, with an empty array.
            if (waiting is ({ IsDestroyed: false }, var callback))
                callback(products);
        }

        public void OnFulfillment(Receipt[] receipts) => FulfillmentCallback(receipts);

        public void OnPurchaseFinished(PurchaseResultCode code, FulfillmentTransaction? transaction) =>
            OnOuterPurchaseFinished(code, transaction);

        public void Log(bool isWarning, string message)
        {
            PurchaseLogger.Log(isWarning ? LogRecordLevel.Warning : LogRecordLevel.Info, LogTag, message);
            Engine.Log.Info($"PurchaseModule [{LogTag}] {message}");
        }
    }
}
