/*
 * Holds the quantity of one kind of equipment fragment.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentEquipmentFragment
{
    public int equipment_fragment_id;
    public int quantity;
}
