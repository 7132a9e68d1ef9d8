/*
 * Builds one model per quest of a difficulty and works out from the cleared ids which floors are
 * cleared, open or locked. A missing difficulty group gives no floors, which also counts as all
 * cleared.
 */
namespace Korvane.Network.Models;

/// <summary>The floors in order. Only the lowest that is not cleared can be fought.</summary>
public sealed class EncoreEventMapModel
{
    public EncoreEventMapModel(RaidEncoreEventQuestGroupDifficultyData? difficultyGroup, int[] clearedQuestIds)
    {
        QuestModels = [.. (difficultyGroup?.Quests ?? []).Select(quest => new EncoreEventMapQuestModel(quest))];
        UpdateClearedQuestIds(clearedQuestIds);
    }

    public EncoreEventMapQuestModel[] QuestModels { get; }
    public EncoreEventMapQuestModel? ChallengeableQuest => QuestModels.FirstOrDefault(floor => !floor.IsCleared);
    public bool IsAllCleared => ChallengeableQuest is null;

    public void UpdateClearedQuestIds(int[] clearedQuestIds)
    {
        // Has to run from the lowest floor up, because ChallengeableQuest reads the flags being
        // set. With floors 1 to 3 and only 1 cleared, 2 stays open and 3 is locked.
        foreach (var floor in QuestModels)
        {
            floor.IsCleared = clearedQuestIds.Contains(floor.Quest.Id);
            floor.IsLocked = !floor.IsCleared && floor != ChallengeableQuest;
        }
    }
}

public sealed class EncoreEventMapQuestModel(RaidEncoreEventQuestData quest)
{
    public RaidEncoreEventQuestData Quest => quest;
    public bool IsCleared { get; set; }
    public bool IsLocked { get; set; }
    public bool IsChallengeable => !IsCleared && !IsLocked;

    /// <summary>Kept once fetched, until the floor is fought again.</summary>
    public GameEventEncoreEventEnemyDetailResponse? EnemyDetail { get; set; }
}
