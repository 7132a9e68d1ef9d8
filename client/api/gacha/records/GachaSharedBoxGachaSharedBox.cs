/*
 * Tracks one box's current and maximum count; the typed half casts item_type.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaSharedBoxGachaSharedBox
{
    public int current_count;
    public int item_id;
    public int item_type;
    public int max_count;
    public int shared_box_id;
}
