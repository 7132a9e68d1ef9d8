/*
 * Selects how a mission condition is judged; the client can't judge personal_equipment.
 */
namespace MasterData;

public enum SubUnitMissionType
{
    total_battle_point = 1,
    star_level = 2,
    personal_equipment = 3,
}
