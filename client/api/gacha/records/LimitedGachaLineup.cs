/*
 * Describes one lineup of a limited gacha; is_infinity should be checked before relying on count.
 */
namespace Korvane.Network.Apis;

public sealed partial class LimitedGachaLineup
{
    public int count;
    public bool is_current;
    public bool is_infinity;
    public LimitedGachaLotItem[] normal_items = [];
    public LimitedGachaLotItem[] pickup_items = [];
}
