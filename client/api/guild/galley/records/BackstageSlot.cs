/*
 * Holds a backstage slot's raw state; parameter_value may exceed max_parameter_value, which is why
 * readers get a capped value.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageSlot
{
    public bool is_max_parameter;
    public bool is_open;
    public int max_parameter_value;
    public int opened_flower_stand_id;
    public int opened_flower_stand_level;
    public int parameter_type;
    public int parameter_value;
    public int slot_index;
    public int sub_unit_id;
}
