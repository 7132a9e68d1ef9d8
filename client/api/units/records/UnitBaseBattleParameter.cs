/*
 * Holds integer battle figures, with attack split into minimum and maximum, which
 * UnitPlayerSubUnit carries as base_battle_parameter.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBaseBattleParameter
{
    public int accuracy;
    public int critical;
    public int evasion;
    public int max_attack;
    public int max_hp;
    public int min_attack;
    public int patience;
    public int physical_defense;
    public int sp_recovery;
    public int spiritual_defense;
}
