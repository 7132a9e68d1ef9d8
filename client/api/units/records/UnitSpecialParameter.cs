/*
 * Holds the special battle figures of a sub-unit as float percentages, except for the integer
 * sp_recovery, and nests the resistances to states.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitSpecialParameter
{
    public float absorption_hp_percentage;
    public float critical_damage_percentage;
    public float critical_damage_resistance_percentage;
    public float hp_recovery_percentage;
    public float reflection_percentage;
    public float reflection_resistance_percentage;
    public int sp_recovery;
    public UnitStateResistancePercentage state_resistance_percentage = new();
}
