/*
 * Separates one defender win and three attacker wins from two ongoing states.
 */
namespace MasterData;

public enum GvgBattleResultType
{
    defender_win = 1,
    attacker_win = 2,
    attacker_win_secured_counterattack = 3,
    attacker_win_secured_fixed = 4,
    ongoing_attack = 5,
    ongoing_defense = 6,
}
