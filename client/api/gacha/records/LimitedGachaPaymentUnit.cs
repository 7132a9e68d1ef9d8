/*
 * Caps how many draws one request may make with this payment.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaPaymentUnit
{
    public int max_execute_count;
    public int payment_unit_id;
    public LimitedGachaRedeemingItem[] redeeming_items = [];
}
