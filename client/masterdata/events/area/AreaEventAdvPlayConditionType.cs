/*
 * Says whether a scene's condition value is an area id (1 and 2) or a quest id (3).
 */
namespace MasterData;

public enum AreaEventAdvPlayConditionType
{
    area_opened = 1,
    any_quests_in_area_cleared = 2,
    target_quest_cleared = 3,
}
