/*
 * Describes one piece of equipment, with its stats, aura points and place on a sub unit.
 */
namespace Korvane.Network.Apis;

public sealed partial class EquipmentEquipment
{
    public int ace_aura_point;
    public int agility;
    public int equipment_id;
    public int equipment_level_id;
    public int equipped_index;
    public int grade_type;
    public int grow_level;
    public int intelligence;
    public int legend_aura_point;
    /// <summary>
    /// Requests acting on an owned piece send this id, not equipment_id.
    /// </summary>
    public int player_equipment_id;
    public int player_sub_unit_id;
    public int star_count;
    public int status_max;
    public int status_min;
    public int strength;
    public int vitality;
}
