using Korvane.Common.Charge;
using Korvane.Network.Apis.Pas;
using Korvane.Purchase;

namespace Korvane.Network.Apis;

/// <summary>Ends like a purchase in the store, so that its screens can be tried without one.</summary>
public partial class DebugCoinFulfillResponse
{
    public override void OnFinishResponse()
    {
        var succeeded = succeeded_orders.Select(order => new FulfillmentItem(order.product_id, order.order_id,
            Coins(order.paid_oshi, order.free_oshi, order.common_oshi, order.paid_hime, order.free_hime, order.common_hime), false));
        var duplicated = duplicated_orders.Select(order => new FulfillmentItem(order.product_id, order.order_id,
            Coins(order.paid_oshi, order.free_oshi, order.common_oshi, order.paid_hime, order.free_hime, order.common_hime), true));
        var balances = Coins(
            current_paid_oshi, current_free_oshi, current_common_oshi, current_paid_hime, current_free_hime, current_common_hime);
        Broker.Default.Publish(new PurchaseFinishedMessage(PurchaseResultCode.Succeeded, new(balances, [.. succeeded, .. duplicated])));
    }

    // One quantity for each category of the first coin type, then of the second.
    static CoinInfo[] Coins(params int[] quantities)
    {
        var categories = Enum.GetValues<FiFOCoinCategory>().Length;
        return [.. quantities
            .Select((quantity, at) => new CoinInfo { coin_type = at / categories, category = at % categories, quantity = quantity })];
    }
}
