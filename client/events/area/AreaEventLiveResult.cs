/*
 * Replays the points won in a tour battle on the result screen. Setup works out the total before
 * the battle, StartAnimation runs the gauge from there to the new total, and SkipAnimation jumps
 * to the end. The timer calls SkipAnimation too, so both ways of finishing share one path and set
 * isDone.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>What On Tour adds to a result: its points run up, and then the prizes that they have brought are named.</summary>
public sealed class AreaEventLiveResult : GameEventResultPart
{
    public NextPointReward nextReward = null!;

    GameEventAreaEventQuickStartResponse response = null!;
    IDisposable? counting;
    long pointBefore;
    bool isDone;

    public override RaidType RaidType => RaidType.area_event;
    public override bool IsDone => isDone;

    /// <summary>
    /// The response must be the area event's own type, or the cast throws.
    /// </summary>
    public override void Setup(GameEventRaidInfo? gameEvent, IGameEventBattleResponse response)
    {
        this.response = (GameEventAreaEventQuickStartResponse)response;
        var tour = gameEvent?.GameEvent.AsAreaEvent();
        // The response holds only the new total, so the gains are taken off: 1200 with a point
        // item that went from 1000 to 1200 gives 1000. Without a tour no drop matches, and the
        // gauge starts at the final total.
        pointBefore = this.response.total_point - response.BattleResult.drop_items
            .Where(drop => (ItemType)drop.type == tour?.PointTargetItemType && drop.id == tour.PointTargetItemId)
            .Sum(drop => drop.after_quantity - drop.before_quantity);
        nextReward.Setup(GameEventUtility.AreaEventPointRewardCellModels(response.RaidId, this.response.total_point), pointBefore);
    }

    public override void StartAnimation()
    {
        if (isDone)
            return;
        nextReward.PlayGaugeAnimation(pointBefore, response.total_point);
        counting = Timers.After(nextReward.gaugeDuration, SkipAnimation).AddTo(this);
    }

    public override void SkipAnimation()
    {
        counting?.Dispose();
        nextReward.ShowPoint(response.total_point);
        // Checked before isDone is set, so a repeated skip does not show the toast again.
        if (!isDone && !WasTold && response.total_point_rewards is not [])
            response.total_point_rewards.ShowAsToast();
        isDone = true;
    }

    protected override void OnCreated() =>
        nextReward.OnClick.AddListener(() => GameEventUtility.ShowAreaEventPointRewardDialog(response.RaidId, response.total_point));
}
