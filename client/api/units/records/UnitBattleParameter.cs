/*
 * Holds the integer figures carried as battle_parameter. Unlike the base set it has max_sp, an
 * overall defense and penetration defenses, but no sp_recovery.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitBattleParameter
{
    public int accuracy;
    public int critical;
    public int defense;
    public int evasion;
    public int max_attack;
    public int max_hp;
    public int max_sp;
    public int min_attack;
    public int patience;
    public int penetration_defense;
    public int penetration_physical_defense;
    public int penetration_spiritual_defense;
    public int physical_defense;
    public int spiritual_defense;
}
