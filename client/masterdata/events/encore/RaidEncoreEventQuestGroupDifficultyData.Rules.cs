/*
 * Collects the floors of this quest group, lowest FloorNumber first, and caches them.
 */
namespace MasterData;

public sealed partial class RaidEncoreEventQuestGroupDifficultyData
{
    public RaidEncoreEventQuestData[] Quests =>
        field ??= [.. Tables.RaidEncoreEventQuest.Where(row => row.QuestGroupId == QuestGroupId).OrderBy(row => row.FloorNumber)];
}
