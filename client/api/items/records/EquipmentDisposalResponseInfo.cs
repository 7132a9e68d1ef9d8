/*
 * Sums up a disposal, keeping sold and remade counts apart.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentDisposalResponseInfo
{
    public int money;
    public int remake_count;
    public int remake_point;
    public int sold_count;
    public int total_count;
}
