/*
 * Numbers the two sides from 1, so the default value 0 names neither.
 */
namespace MasterData;

public enum PvpBattleType
{
    attack = 1,
    defense = 2,
}
