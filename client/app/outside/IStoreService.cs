using Korvane.Purchase;

namespace Pellox.Outside;

/// <summary>What a store answers. It may also answer numbers that are not named here; they all mean a failure.</summary>
public enum StoreCode
{
    Succeeded = 0, Failed = 1, Unavailable = 2, Canceled = 16, AlreadyOwned = 17,
    Deferred = 32, Pending = 33, PendingExists = 34, NothingToRestore = 48,
}

/// <summary>One order, with the store's signed word for it.</summary>
public sealed record PurchaseData(string OrderId, string ProductId, string SignedData, string Signature);

/// <summary>Hears the store, on the main thread and never within a call to it.</summary>
public interface IPurchaseListener
{
    void OnInitResult(StoreCode code);

    void OnProductResult(StoreCode code, IReadOnlyList<ProductInfo>? products);

    void OnPurchaseResult(StoreCode code, IReadOnlyList<PurchaseData>? orders);
}

/// <summary>The platform's store. It keeps each order that was paid until it is consumed, whatever happens to the game.</summary>
public interface IStoreService
{
    /// <summary>Once it has started it also looks up these products.</summary>
    void Init(IReadOnlyList<string> productIds, IPurchaseListener listener);

    void UpdateProducts(IReadOnlyList<string> productIds);

    /// <summary>False if it refuses to begin.</summary>
    bool Purchase(string productId, string accountId);

    /// <summary>Delivers the orders that were not consumed again. Without any it stays silent.</summary>
    void Resume();

    void Consume(string productId, string orderId);
}
