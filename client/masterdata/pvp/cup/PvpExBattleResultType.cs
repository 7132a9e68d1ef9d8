/*
 * Combines side and outcome in one number, which PvpExBattleResultPointData reads.
 */
namespace MasterData;

public enum PvpExBattleResultType
{
    attack_win = 1,
    attack_lose = 2,
    defense_win = 3,
    defense_lose = 4,
}
