/*
 * Identifies a featured item; the type is needed along with the id.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaPickup
{
    public int item_id;
    public int item_type;
}
