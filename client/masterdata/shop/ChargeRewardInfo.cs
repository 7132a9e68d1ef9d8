namespace MasterData;

public enum RewardStateType { InProgress, Cleared, Received }

/// <summary>A goal of spending, counted in points or in purchases.</summary>
public interface IChargeMissionInfo
{
    int Id { get; }
    string Name { get; }
    RewardStateType CurrentState { get; }
    Reward[] RewardItems { get; }
}

/// <summary>A milestone of spending, with how far the player is towards it.</summary>
public sealed record ChargeRewardInfo(int Id, string Name, int Point, bool IsIncreased, RewardStateType CurrentState, Reward[] RewardItems)
    : IChargeMissionInfo;

/// <summary>A bonus for buying a pack several times.</summary>
public sealed record ChargePackBonusInfo(
    int Id, string Name, int AchievementCount, int RequiredCount, RewardStateType CurrentState, Reward[] RewardItems) : IChargeMissionInfo;
