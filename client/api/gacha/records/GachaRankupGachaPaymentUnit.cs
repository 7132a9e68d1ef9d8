/*
 * Offers one play count with its free-play state and payment options.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaRankupGachaPaymentUnit
{
    public GachaFreeplayInfo freeplay_info = new();
    public int play_count;
    public GachaRedeemingItem[] redeeming_items = [];
}
