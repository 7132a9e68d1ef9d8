/*
 * Gives a limited gacha's period, completion flag and payment items without loading its full
 * detail.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaBadgeInfo
{
    public string end_at = "";
    public bool is_completed;
    public int limited_gacha_id;
    public LimitedGachaRedeemingItem[] redeeming_items = [];
    public string start_at = "";
}
