/*
 * Draws a point gauge with its prizes placed along it, and lets it run over the points just
 * collected. When a collect message for the shown category passes, the points of its errands are
 * noted; the next Setup, with the new total, starts the gauge that far back and uses the note up.
 * The prizes are pooled thumbnails, set up anew each time, and a click on one publishes a message
 * for the surrounding list screen to handle.
 */
namespace Korvane.Town.Mission;

/// <summary>The points that a list of errands has earned, and the prizes along the way.</summary>
public sealed class MissionPointBonus : Component
{
    public Text possessionValueText = null!;
    public Text nextRewardValueText = null!;
    public Gauge gaugeValue = null!;
    [Prototype] public MissionPointRewardThumbnail rewardThumbnailContent = null!;
    public float duration = .8f;

    MissionCategory category;

    /// <summary>The points of what has just been collected, over which the gauge is to run.</summary>
    int animationPoint;

    static PlayerMissionListEntity Missions => PlayerMissionListEntity.GetOrCreate();

    ComponentPool Prizes => field ??= new(rewardThumbnailContent);

    public void Setup(MissionPointInfo pointInfo, MissionCategory shownCategory)
    {
        category = shownCategory;
        // Entries without a row, a reward or a positive count drop out, so the division by max
        // below cannot be by zero. Of several rewards the one with the lowest Id stands for the
        // prize.
        var thresholds = (
            from entry in pointInfo.entities
            let mission = Missions.GetMissionData(entry)
            let reward = mission is null ? null : Missions.GetRewards(mission.RewardGroupId).MinBy(row => row.Id)
            where reward is not null && mission.AchievedCount > 0
            orderby mission.AchievedCount
            select (Entry: entry, Mission: mission, Reward: reward)).ToList();
        Node.SetActive(thresholds is not []);
        if (thresholds is not [.., { Mission.AchievedCount: var max }])
            return;

        var points = pointInfo.current_point;
        // The first threshold above the points; past the last one it is the points themselves, so
        // 0 remain. With thresholds 20, 50 and 100 and 30 points, next is 50 and 20 remain.
        var next = thresholds.Find(threshold => threshold.Mission.AchievedCount > points).Mission?.AchievedCount ?? points;
        possessionValueText.Format(points, max);
        nextRewardValueText.Format(next - points);
        // With 30 points of 100, 10 of them just collected, the gauge runs from 0.2 to 0.3.
        RunGauge((float)(points - animationPoint) / max, (float)points / max);
        Prizes.ReturnAll();
        foreach (var (entry, mission, reward) in thresholds)
        {
            var prize = Prizes.Get<MissionPointRewardThumbnail>();
            prize.Setup(entry, mission, reward, Missions.IsReceiveReward(entry));
            // On a gauge 400 wide with a maximum of 100, the prize for 50 sits at 200, and the
            // last one at the far end.
            prize.Node.Rect.Offset = new(gaugeValue.Rect.Size.X * mission.AchievedCount / max, 0);
        }
    }

    protected override void OnCreated() => this.WhileShown<MissionRewardReceiveMessage>(message =>
    {
        if (message.MissionCategory == category)
            animationPoint = Missions.GetMissionData(category, message.MissionIds).Sum(mission => mission.Point);
    });

    void RunGauge(float from, float to)
    {
        // A run still going would go on overwriting the value set next.
        Tweens.Kill(gaugeValue);
        gaugeValue.Value = from;
        if (animationPoint > 0)
            Tweens.FromTo(gaugeValue, from, to, duration, share => gaugeValue.Value = share);
        // Used up here, so a later Setup with nothing newly collected sets the gauge without a
        // run.
        animationPoint = 0;
    }
}

/// <summary>A prize on the gauge. A click collects it, or shows what it holds.</summary>
public sealed class MissionPointRewardThumbnail : Component
{
    public CommonPushButton receiveButton = null!;
    public CommonItemTypeThumbnail rewardThumbnail = null!;
    public Text getValueText = null!;
    public Node receiveEffectObject = null!;

    Action? onClick;

    public void Setup(MissionListEntity entity, IMission mission, MissionRewardData reward, bool canReceive)
    {
        getValueText.Set(mission.AchievedCount);
        rewardThumbnail.Setup(reward.ItemType, reward.ItemId, reward.Quantity);
        rewardThumbnail.SetEnableOverlay(entity.is_received);
        receiveEffectObject.SetActive(canReceive);
        receiveButton.IsInteractable = !entity.is_received;
        // Replaced on each Setup, while the button's listener is added once and calls whatever is
        // set here. A reused thumbnail therefore acts only for its present prize.
        onClick = canReceive
            ? () => this.PublishInTown(new MissionRewardReceiveMessage(entity.MissionCategory, [mission.Id]))
            : () => this.PublishInTown(new MissionBonusRewardDetailMessage(mission.RewardGroupId));
    }

    protected override void OnCreated() => receiveButton.OnClickUp.AddListener(() => onClick?.Invoke());
}
