using Korvane.Purchase;

namespace Korvane.Common.Charge;

public enum PurchaseResultCode
{
    Succeeded, Failed, Unavailable, Canceled, AlreadyOwned, Deferred, Pending, PendingExists, RestoreEmptyProducts, ProductNotFound,
    EmptyOrders, Purchasing, NotInitialized,
}

/// <summary>A purchase for real money has ended, well or not.</summary>
public readonly record struct PurchaseFinishedMessage(PurchaseResultCode ResultCode, FulfillmentTransaction? FulfillmentTransaction);
