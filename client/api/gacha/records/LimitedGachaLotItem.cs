/*
 * Describes one prize with its quantity and how many are left.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaLotItem
{
    public int appear_count;
    public int item_id;
    public int item_quantity;
    public int item_type;
    public int left_count;
}
