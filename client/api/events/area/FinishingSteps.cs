/*
 * Books the results of tower skips and quick starts into the client's entities once the answer is
 * in. A tower skip does every step itself in OnFinishResponse, while the area event quick start
 * adds its own step through Book.
 */
namespace Korvane.Network.Apis;

public partial class GameEventTowerSkipStartResponse : IGameEventResponse
{
    public int RaidId => raid_id;
    public RaidType RaidType => (RaidType)raid_type;
    public RaidMode RaidMode => (RaidMode)raid_mode;
    public int RemainingChallengeCount => challenge_count.remaining_count;
    public bool IsUnlimitedChallengeable => challenge_count.is_unlimited;

    public override void OnFinishResponse()
    {
        // Without a GameEventEntity only this step is skipped; items, offers and missions are
        // still booked.
        EntityRepository.Get<GameEventEntity>()?.Update(this);
        EntityRepository.Get<PlayerEntity>()?.UpdateRankExp(skip_result.before_exp, skip_result.after_exp);
        skip_result.drop_items.ToItemsUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: true);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class GameEventTowerQuickStartResponse
{
    protected override bool HoldsOffersBack => true;
}

public partial class GameEventAreaEventQuickStartResponse
{
    protected override bool HoldsOffersBack => true;

    protected override void Book(GameEventEntity events)
    {
        events.UpdateAreaEventFromBattleResponse(this);
        // Point rewards come apart from the battle's result, so they need their own booking.
        total_point_rewards.ToItemsUpdateEntity();
    }
}
