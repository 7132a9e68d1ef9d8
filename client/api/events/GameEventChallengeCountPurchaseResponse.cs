/*
 * Applies a purchase of more tries to the client: item totals, then the event's remaining count,
 * then achieved missions. Update reads the answer through the IGameEventResponse properties.
 */
namespace Korvane.Network.Apis;

/// <summary>The answer to buying more tries, whatever they were paid with.</summary>
public abstract class GameEventChallengeCountPurchaseResponse<TRequest, TResponse> : ApiResponse<TRequest, TResponse>, IGameEventResponse
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public int raid_id;
    public int raid_mode;
    public int raid_type;
    public int remaining_count;
    public ItemUpdatedItem[] updated_items = [];

    public int RaidId => raid_id;
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    public int RemainingChallengeCount => remaining_count;
    /// <summary>
    /// Fixed at false, so the event takes RemainingChallengeCount as a counted limit.
    /// </summary>
    public bool IsUnlimitedChallengeable => false;

    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        // Without a GameEventEntity only this step is skipped; items and missions still go
        // through.
        EntityRepository.Get<GameEventEntity>()?.Update(this);
        achieved_missions.ToInstantMissionEntity();
    }
}
