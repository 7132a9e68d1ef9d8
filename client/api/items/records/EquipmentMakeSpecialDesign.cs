/*
 * Names one special design and how many to make.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentMakeSpecialDesign
{
    public int equipment_id;
    public int quantity;
}
