/*
 * Links an equipment slot index to the owned piece there.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentEquippedEquipment
{
    public int equipped_index;
    public int equipped_player_equipment_id;
}
