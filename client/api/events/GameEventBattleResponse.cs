namespace Korvane.Network.Apis;

/// <summary>What the answers to the battles of most kinds share.</summary>
public abstract class GameEventBattleResponse<TRequest, TResponse> : ApiResponse<TRequest, TResponse>, IGameEventBattleResponse
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public GameEventBattleResult battle_result = new();
    public GameEventChallengeCount challenge_count = new();
    public HotdealHotdealProduct[] hotdeals = [];
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public int RaidId => raid_id;
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    public GameEventBattleResult BattleResult => battle_result;
    public GameEventChallengeCount ChallengeCount => challenge_count;

    /// <summary>Offers wait until the quest list lets them go.</summary>
    protected virtual bool HoldsOffersBack => false;

    public override void OnFinishResponse()
    {
        battle_result.Apply();
        if (EntityRepository.Get<GameEventEntity>() is { } events)
        {
            Book(events);
            events.Update(this);
        }
        hotdeals.ToHotdealEntity(HoldsOffersBack);
        achieved_missions.ToInstantMissionEntity();
    }

    /// <summary>Takes what only this answer has, before the screens hear of the fight.</summary>
    protected virtual void Book(GameEventEntity events) { }
}
