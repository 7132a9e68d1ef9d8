/*
 * Selects whether IsMatch tests a whole area or one quest.
 */
namespace MasterData;

public enum AreaEventReleaseConditionType
{
    all_quests_in_area = 1,
    any_quests_in_area = 2,
    target_quest = 3,
}
