/*
 * Offers one play count; payment_unit_id is what the draw request sends back.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSharedBoxGachaPaymentUnit
{
    public int payment_unit_id;
    public int play_count;
    public GachaRedeemingItem[] redeeming_items = [];
}
