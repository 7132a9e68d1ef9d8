/*
 * Identifies an item by type and id, with its quantity.
 */
namespace Korvane.Network.Apis;

public sealed partial class ItemEntity
{
    public int id;
    public long quantity;
    public int type;
}
