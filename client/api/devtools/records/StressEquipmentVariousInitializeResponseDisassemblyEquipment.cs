/*
 * Names a piece of equipment with its fragment id and change quantity.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressEquipmentVariousInitializeResponseDisassemblyEquipment
{
    public int change_quantity;
    public int equipment_fragment_id;
    public int player_equipment_id;
}
