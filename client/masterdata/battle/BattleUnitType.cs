/*
 * Tells main, sub and NPC units apart; zero is undefined.
 */
namespace MasterData;

public enum BattleUnitType
{
    main_unit = 1,
    sub_unit = 2,
    npc_unit = 3,
}
