/*
 * Pairs a quantity with a consumption point for hime and oshi.
 */
namespace Korvane.Network.Apis;

public sealed partial class ConsumptionPointEntity
{
    public int hime_consumption_point;
    public int hime_quantity;
    public int oshi_consumption_point;
    public int oshi_quantity;
}
