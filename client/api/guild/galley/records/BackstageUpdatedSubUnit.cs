/*
 * Holds a sub unit's new state and how much its parameter rose.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageUpdatedSubUnit
{
    public int parameter_type;
    public int sub_unit_id;
    public UnitPlayerSubUnit updated_player_sub_unit = new();
    public int upped_parameter_value;
}
