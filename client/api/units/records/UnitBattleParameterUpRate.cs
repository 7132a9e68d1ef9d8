/*
 * Mirrors all fourteen UnitBattleParameter fields by name, but as floats, so a figure and its up
 * rate can be matched field by field.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBattleParameterUpRate
{
    public float accuracy;
    public float critical;
    public float defense;
    public float evasion;
    public float max_attack;
    public float max_hp;
    public float max_sp;
    public float min_attack;
    public float patience;
    public float penetration_defense;
    public float penetration_physical_defense;
    public float penetration_spiritual_defense;
    public float physical_defense;
    public float spiritual_defense;
}
