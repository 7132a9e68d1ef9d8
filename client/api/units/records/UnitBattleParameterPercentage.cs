/*
 * Holds float counterparts for ten of the fourteen UnitBattleParameter fields, leaving out minimum
 * and maximum attack, max_hp and max_sp.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBattleParameterPercentage
{
    public float accuracy;
    public float critical;
    public float defense;
    public float evasion;
    public float patience;
    public float penetration_defense;
    public float penetration_physical_defense;
    public float penetration_spiritual_defense;
    public float physical_defense;
    public float spiritual_defense;
}
