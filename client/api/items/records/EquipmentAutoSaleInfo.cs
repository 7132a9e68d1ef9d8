/*
 * Pairs one grade type with its automatic sale switch.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentAutoSaleInfo
{
    public int grade_type;
    public bool is_auto_sale;
}
