namespace MasterData;

/// <summary>A band of ranks with its rewards.</summary>
public interface IPvpRewardGroup
{
    IPvpRewardDetail[] Rewards { get; }
    int FromRanking { get; }
    int ToRanking { get; }
}

public interface IPvpRewardDetail : IReward
{
    int RewardGroupId { get; }
}
