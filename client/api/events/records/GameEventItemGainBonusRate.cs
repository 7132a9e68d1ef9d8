/*
 * Pairs an item, by id and type, with a gain bonus rate.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventItemGainBonusRate
{
    public int item_id;
    public int item_type;
    public float rate;
}
