/*
 * Describes one payment option; redeeming_item_id, not item_id, identifies it when drawing.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaRedeemingItem
{
    public int item_id;
    public int item_quantity;
    public int item_type;
    public int priority;
    public int redeeming_item_id;
}
