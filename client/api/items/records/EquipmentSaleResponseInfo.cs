/*
 * Sums up equipment sales for a single grade type.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentSaleResponseInfo
{
    public int grade_type;
    public int money;
    public int sold_count;
    public int total_count;
}
