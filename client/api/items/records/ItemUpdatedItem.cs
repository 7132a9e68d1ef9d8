/*
 * Reports an item's stock before and after, not the difference.
 */
namespace Korvane.Network.Apis;

public sealed partial class ItemUpdatedItem
{
    public long after_quantity;
    public long before_quantity;
    public int id;
    public string inserted_at = "";
    public int type;
}
