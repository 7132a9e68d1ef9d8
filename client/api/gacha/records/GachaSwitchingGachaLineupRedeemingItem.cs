/*
 * Describes a payment option tied to one lineup; its detail id goes into the draw request.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSwitchingGachaLineupRedeemingItem
{
    public bool is_discount;
    public int item_id;
    public int item_quantity;
    public int item_type;
    public int lineup_redeeming_item_detail_id;
    public int priority;
}
