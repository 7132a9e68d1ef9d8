namespace MasterData;

/// <summary>The reward for winning within a number of turns.</summary>
public interface IGameEventScoreReward : IReward
{
    RaidBattleScore BattleScore { get; }
    int RewardGroupId { get; }
    int Turn { get; }
}
