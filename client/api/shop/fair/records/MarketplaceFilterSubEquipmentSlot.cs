/*
 * Pairs a sub-equipment slot type with num_gte, its lower bound.
 */
namespace Korvane.Network.Apis;

public sealed partial class MarketplaceFilterSubEquipmentSlot
{
    public int num_gte;
    public int type;
}
