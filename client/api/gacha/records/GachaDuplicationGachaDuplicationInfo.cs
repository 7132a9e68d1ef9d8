/*
 * Gives the lowest and highest quantity and rate for one item, identified by type and id together.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaDuplicationGachaDuplicationInfo
{
    public int item_id;
    public int item_type;
    public int maximum_quantity;
    public float maximum_rate;
    public int minimum_quantity;
    public float minimum_rate;
}
