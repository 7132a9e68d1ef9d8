namespace MasterData;

/// <summary>One item of a ranking reward. Both ranks are 0 where a group row holds the range.</summary>
public interface IGameEventRankingEventReward
{
    int FromRanking { get; }
    int ToRanking { get; }
    ItemType RewardType { get; }
    int RewardId { get; }
    int RewardQuantity { get; }
}
