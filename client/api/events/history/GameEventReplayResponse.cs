namespace Korvane.Network.Apis;

/// <summary>A past battle of any kind of event, to be watched again.</summary>
public abstract class GameEventReplayResponse<TRequest, TResponse> : ApiResponse<TRequest, TResponse>, IBattleResult
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>
{
    public BattleBattleResult battle_log = new();
    public BattleBattleResource battle_resource = new();

    public BattleBattleResult RealtimeBattleResult => battle_log;
    public BattleBattleResource BattleResource => battle_resource;
    public GameMode GameMode => GameMode.raid;
}
