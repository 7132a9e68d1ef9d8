namespace MasterData;

/// <summary>A real-world prize for a range of ranks.</summary>
public interface IPhysicalReward
{
    int FromRanking { get; }
    int ToRanking { get; }
    string RewardName { get; }
    int RewardQuantity { get; }
}
