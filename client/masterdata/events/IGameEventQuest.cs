namespace MasterData;

public interface IGameEventQuest : IMasterData
{
    IGameEventQuestSetting? Setting { get; }
}

/// <summary>The rewards and the stage of a quest. An id is 0 where the kind has no such thing.</summary>
public interface IGameEventQuestSetting : IMasterData
{
    int FirstClearRewardGroupId { get; }
    int NormalClearRewardGroupId { get; }
    int ScoreRewardGroupId => 0;
    int RandomUpperRewardGroupId { get; }
    int StageResourceId { get; }
    string? BgmCue { get; }
}
