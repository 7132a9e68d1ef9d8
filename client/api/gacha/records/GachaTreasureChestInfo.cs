/*
 * Holds raw chest points; current_point is the total, not bar progress.
 */
namespace Korvane.Network.Apis;

public sealed partial class GachaTreasureChestInfo
{
    public int current_point;
    public bool is_loop;
    public GachaTreasureChestInfoStep[] steps = [];
}
