/*
 * Offers one play count with free plays and two separate payment lists, one general and one tied
 * to the lineup.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSwitchingGachaPaymentUnit
{
    public GachaFreeplayInfo freeplay_info = new();
    public GachaSwitchingGachaLineupRedeemingItem[] lineup_redeeming_items = [];
    public int payment_unit_id;
    public int play_count;
    public GachaRedeemingItem[] redeeming_items = [];
}
