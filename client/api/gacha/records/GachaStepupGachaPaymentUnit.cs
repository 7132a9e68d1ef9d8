/*
 * Pairs a play count with the items that can pay for it.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaStepupGachaPaymentUnit
{
    public int play_count;
    public GachaRedeemingItem[] redeeming_items = [];
}
