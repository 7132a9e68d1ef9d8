using Korvane.Network.Apis.Pas;

namespace Korvane.Purchase;

/// <summary>The orders that the payment service has credited, and the balances after them.</summary>
public sealed record FulfillmentTransaction(CoinInfo[] Coins, IReadOnlyList<FulfillmentItem> FulfillmentItems, bool IsCreditCard = false);

public sealed record FulfillmentItem(string ProductId, string OrderId, CoinInfo[] AdditionalCoins, bool IsDuplicated);
