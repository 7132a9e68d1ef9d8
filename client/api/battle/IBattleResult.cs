namespace Korvane.Network.Apis;

/// <summary>A fight that the server has decided, ready to be played back.</summary>
public interface IBattleResult
{
    BattleBattleResult RealtimeBattleResult { get; }
    BattleBattleResource BattleResource { get; }
    int BattleEndMilliseconds => BattleResource.BattleStartMilliseconds + RealtimeBattleResult.total_battle_milliseconds;
    GameMode GameMode { get; }
}

public static class IBattleResultExtensions
{
    /// <summary>Its units begin with the health and skill points that earlier fights left them.</summary>
    public static bool IsBattleForEncoreEvent(this IBattleResult? result) =>
        result is GameEventEncoreEventBattleResponse or GameEventEncoreEventHistoryReplayResponse;

    /// <summary>Its units' owners are written as "player#world".</summary>
    public static bool IsOwnerIdIncludeWorldId(this IBattleResult? result) => result is PvpExBattleResponse or PvpExHistoryPlaybackResponse;
}
