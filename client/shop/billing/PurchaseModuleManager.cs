/*
 * Drives the store through its purchase states and tells the listener what came of each step. Init
 * must succeed, and an UpdateProducts answer must fill the catalogue, before Purchase will reach
 * the store. Paid orders go from OnPurchaseResult to the listener's OnFulfillment. The listener
 * must then hand the server's answer to FinishFulfillment, or call Reset if there is none, since
 * until then the running flag bars new purchases and Resume. FinishFulfillment consumes the orders
 * and only then reports success.
 */
using Korvane.Common.Charge;
using Pellox.Outside;

namespace Korvane.Purchase;

public enum InitializeState { NotInitialized, Initializing, Initialized }

/// <summary>
/// Initializing and Initialized answer a repeated Init; the others are the store's own result.
/// </summary>
public enum InitResultCode { Succeeded, Failed, Unavailable, Initializing, Initialized }

public enum UpdateProductResultCode { Succeeded, Failed, Unavailable }

/// <summary>A paid order, with the store's price; no currency if the store no longer lists the product.</summary>
public sealed record Receipt(PurchaseData Order, string? Currency, double Price);

public interface IPurchaseResultListener
{
    void OnInitResult(InitResultCode code);

    void OnUpdateProductsResults(UpdateProductResultCode code, ProductInfo[] products);

    /// <summary>The orders are the listener's to have fulfilled, and to hand back.</summary>
    void OnFulfillment(Receipt[] receipts);

    /// <summary>
    /// The module passes a transaction only with Succeeded; its other codes come with null.
    /// </summary>
    void OnPurchaseFinished(PurchaseResultCode code, FulfillmentTransaction? transaction);

    void Log(bool isWarning, string message);
}

/// <summary>Talks to the store: one purchase at a time, and no order consumed before the server has answered for it.</summary>
public sealed class PurchaseModuleManager(IStoreService store, IPurchaseResultListener listener) : IPurchaseListener
{
    public const float ResumeIntervalSecond = 60;

    /// <summary>
    /// Holds the last answer in the store's order; a repeated ID keeps its first place and takes
    /// the later product.
    /// </summary>
    readonly OrderedDictionary<string, ProductInfo> catalogue = [];
    double lastResumeTime;

    public InitializeState InitializeState { get; private set; }
    public bool IsInitialized => InitializeState == InitializeState.Initialized;
    /// <summary>
    /// Set by Purchase and kept through fulfilment, so a store success alone does not clear it;
    /// FinishFulfillment, Reset and a result other than success do.
    /// </summary>
    public bool IsPurchaseRunning { get; private set; }

    public ProductInfo? GetProduct(string productId) => catalogue.GetValueOrDefault(productId);

    public void Init(IReadOnlyList<string> productList)
    {
        if (InitializeState != InitializeState.NotInitialized)
        {
            listener.OnInitResult(IsInitialized ? InitResultCode.Initialized : InitResultCode.Initializing);
            return;
        }

        // Set before the call, or an answer arriving within it would be overwritten.
        InitializeState = InitializeState.Initializing;
        Info($"PurchaseModule initialize - products: {string.Join(", ", productList)}");
        store.Init(productList, this);
    }

    public void UpdateProducts(IReadOnlyList<string> productList)
    {
        if (!IsInitialized)
            return;
        Info($"PurchaseModule update products - products: {string.Join(", ", productList)}");
        store.UpdateProducts(productList);
    }

    /// <summary>Always ends in <see cref="IPurchaseResultListener.OnPurchaseFinished"/>, or in a fulfilment.</summary>
    public void Purchase(string productId, string accountId)
    {
        // The running flag is left alone here, since on a Purchasing refusal it belongs to the
        // purchase already under way.
        if (!IsInitialized || IsPurchaseRunning)
            listener.OnPurchaseFinished(IsInitialized ? PurchaseResultCode.Purchasing : PurchaseResultCode.NotInitialized, null);
        else if (!catalogue.ContainsKey(productId))
        {
            listener.Log(isWarning: true, $"Purchase product not found - productId: {productId}");
            listener.OnPurchaseFinished(PurchaseResultCode.ProductNotFound, null);
        }
        else
        {
            Info($"Purchase - productId: {productId}, accountId: {accountId}");
            IsPurchaseRunning = true;
            if (!store.Purchase(productId, accountId))
                listener.OnPurchaseFinished(PurchaseResultCode.Purchasing, null);
        }
    }

    /// <summary>
    /// Moves the resume clock so that Resume is let through one second from now. At time 500 the
    /// last resume becomes 441: at 500 the gap is 59 and is refused, at 501 it is 60 and passes.
    /// The running flag falls before the listener is told, so the listener may start the next
    /// purchase at once.
    /// </summary>
    public void FinishFulfillment(FulfillmentTransaction transaction)
    {
        (IsPurchaseRunning, lastResumeTime) = (false, Time.Unscaled - ResumeIntervalSecond + 1);
        if (transaction.FulfillmentItems is [])
        {
            Info("FinishFulfillment - empty orders ");
            listener.OnPurchaseFinished(PurchaseResultCode.EmptyOrders, null);
            return;
        }

        Info($"FinishFulfillment - products: {string.Join(", ", transaction.FulfillmentItems.Select(item => item.ProductId))}");
        // Duplicated orders are consumed as well; an order left out here would be delivered again
        // by the store.
        foreach (var item in transaction.FulfillmentItems)
        {
            Info($"Consume - product_id: {item.ProductId}, order_id: {item.OrderId}");
            store.Consume(item.ProductId, item.OrderId);
        }
        listener.OnPurchaseFinished(PurchaseResultCode.Succeeded, transaction);
    }

    public void Resume()
    {
        if (!IsInitialized || IsPurchaseRunning || Time.Unscaled - lastResumeTime < ResumeIntervalSecond)
            return;
        lastResumeTime = Time.Unscaled;
        store.Resume();
    }

    /// <summary>
    /// Zero lets Resume through at once if the clock stands at 60 or more; the start state and the
    /// catalogue are kept.
    /// </summary>
    public void Reset() => (lastResumeTime, IsPurchaseRunning) = (0, false);

    // After a failed start the next sign-in may try again.
    void IPurchaseListener.OnInitResult(StoreCode code)
    {
        var result = Convert(code, InitResultCode.Succeeded, InitResultCode.Unavailable, InitResultCode.Failed);
        listener.Log(code != StoreCode.Succeeded, $"OnInitResult - initResult: {result}({code:D})");
        // Changed before the listener hears of it, so that it can ask for products from within
        // OnInitResult.
        InitializeState = code == StoreCode.Succeeded ? InitializeState.Initialized : InitializeState.NotInitialized;
        listener.OnInitResult(result);
    }

    void IPurchaseListener.OnProductResult(StoreCode code, IReadOnlyList<ProductInfo>? products)
    {
        var result = Convert(code, UpdateProductResultCode.Succeeded, UpdateProductResultCode.Unavailable, UpdateProductResultCode.Failed);
        listener.Log(code != StoreCode.Succeeded, $"OnProductResult - updateProductResult: {result}({code:D})");
        // Cleared on failure too, so Purchase answers ProductNotFound until an update succeeds
        // again.
        catalogue.Clear();
        foreach (var product in code == StoreCode.Succeeded ? products ?? [] : [])
            catalogue[product.Id] = product;
        listener.OnUpdateProductsResults(result, [.. catalogue.Values]);
    }

    void IPurchaseListener.OnPurchaseResult(StoreCode code, IReadOnlyList<PurchaseData>? orders)
    {
        // Success without a list counts as Failed, because there is nothing to fulfil; an empty
        // list still goes on to the listener.
        var result = code switch
        {
            StoreCode.Succeeded when orders is not null => PurchaseResultCode.Succeeded,
            StoreCode.Unavailable => PurchaseResultCode.Unavailable,
            StoreCode.Canceled => PurchaseResultCode.Canceled,
            StoreCode.AlreadyOwned => PurchaseResultCode.AlreadyOwned,
            StoreCode.Deferred => PurchaseResultCode.Deferred,
            StoreCode.Pending => PurchaseResultCode.Pending,
            StoreCode.PendingExists => PurchaseResultCode.PendingExists,
            StoreCode.NothingToRestore => PurchaseResultCode.RestoreEmptyProducts,
            _ => PurchaseResultCode.Failed,
        };
        listener.Log(code is not (StoreCode.Succeeded or StoreCode.Canceled), $"OnPurchaseResult - purchaseResult: {result}({code:D})");
        if (result == PurchaseResultCode.Succeeded)
        {
            // An order may be for a product outside the catalogue; it is passed on regardless,
            // with no currency and price 0.
            listener.OnFulfillment([.. from order in orders
                let product = GetProduct(order.ProductId)
                select new Receipt(order, product?.Currency, product?.Price ?? 0)]);
            return;
        }

        IsPurchaseRunning = false;
        listener.OnPurchaseFinished(result, null);
    }

    static T Convert<T>(StoreCode code, T succeeded, T unavailable, T failed) =>
        code switch { StoreCode.Succeeded => succeeded, StoreCode.Unavailable => unavailable, _ => failed };

    void Info(string message) => listener.Log(isWarning: false, message);
}
