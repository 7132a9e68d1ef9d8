/*
 * Holds the four integer attributes that UnitPlayerSubUnit carries as base_parameter.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBaseParameter
{
    public int agility;
    public int intelligence;
    public int strength;
    public int vitality;
}
