namespace Korvane.Network.Apis;

/// <summary>An answer that concerns one event, of whatever kind.</summary>
public interface IGameEventResponse
{
    int RaidId { get; }
    RaidType RaidType { get; }
    RaidMode RaidMode { get; }
    int RemainingChallengeCount { get; }
    bool IsUnlimitedChallengeable { get; }
}

/// <summary>An event's battle. The log and the counts follow from the two records.</summary>
public interface IGameEventBattleResponse : IBattleResult, IGameEventResponse
{
    GameEventBattleResult BattleResult { get; }
    GameEventChallengeCount ChallengeCount { get; }

    BattleBattleResult IBattleResult.RealtimeBattleResult => BattleResult.battle_log;
    BattleBattleResource IBattleResult.BattleResource => BattleResult.battle_resource;
    GameMode IBattleResult.GameMode => GameMode.raid;
    int IGameEventResponse.RemainingChallengeCount => ChallengeCount.remaining_count;
    bool IGameEventResponse.IsUnlimitedChallengeable => ChallengeCount.is_unlimited;
}
