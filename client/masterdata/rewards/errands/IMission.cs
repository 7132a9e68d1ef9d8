namespace MasterData;

/// <summary>A mission of any family, as the mission screens show it.</summary>
public interface IMission
{
    int Id { get; }
    string Title { get; }
    int RewardGroupId { get; }
    int AchievedCount { get; }
    int Point { get; }
    MissionTransitionType TransitionType { get; }
    int TransitionOptionId { get; }
    int SortOrder { get; }
}
