namespace MasterData;

public enum RewardStateType { InProgress, Cleared, Received }

/// <summary>A milestone of spending, with how far the player is towards it.</summary>
public sealed record ChargeRewardInfo(int Id, string Name, int Point, bool IsIncreased, RewardStateType CurrentState, Reward[] RewardItems);
