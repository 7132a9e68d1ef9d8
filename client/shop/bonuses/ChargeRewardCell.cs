/*
 * Shows one reward row, a points milestone or a pack bonus, and publishes a message with its ID
 * when the button is pressed. Both OnUpdate overloads feed Show, which keeps the row in
 * currentModel; Receive picks the message type from that row. The claim itself is left to whoever
 * listens.
 */
namespace Korvane.Common.Charge;

public readonly record struct ChargeRewardOnReceiveMessage(int Id);

public readonly record struct ChargePackBonusOnReceiveMessage(int Id);

/// <summary>One stamp of the Regular's Card, in the state "cleared" or "received" once it is reached.</summary>
public sealed class ChargeRewardCell : InfiniteGridCell
{
    public Text quotaName = null!;
    public Text progressText = null!;
    public Gauge progress = null!;
    public CommonPushButton button = null!;
    public Node isIncreasedObject = null!;
    [Prototype] public CommonItemTypeThumbnail itemThumbnailTemplate = null!;

    IChargeMissionInfo? currentModel;

    ComponentPool Pool => field ??= new(itemThumbnailTemplate);

    public void OnUpdate(ChargeRewardInfo row, int points) => Show(row, points, row.Point);

    public void OnUpdate(ChargePackBonusInfo row) => Show(row, row.AchievementCount, row.RequiredCount);

    protected override void OnCreated() => button.OnClickUp.AddListener(Receive);

    void Show(IChargeMissionInfo row, int reached, int goal)
    {
        currentModel = row;
        quotaName.Set(row.Name);
        progressText.Format(Math.Min(reached, goal), goal);
        // Max keeps a goal of 0 from dividing by zero, and Min stops the bar at full: 5 of 20
        // gives 0.25, 30 of 20 gives 1.
        progress.Value = Math.Min(1, (float)reached / Math.Max(1, goal));
        isIncreasedObject.SetActive(row is ChargeRewardInfo { IsIncreased: true });
        Node.SetState("cleared", row.CurrentState == RewardStateType.Cleared);
        Node.SetState("received", row.CurrentState == RewardStateType.Received);
        // The cell may have shown another row before, whose thumbnails must go back first.
        Pool.ReturnAll();
        foreach (var reward in row.RewardItems)
            Pool.Get<CommonItemTypeThumbnail>().Setup(reward);
    }

    void Receive()
    {
        if (currentModel is ChargeRewardInfo milestone)
            Broker.Default.Publish(new ChargeRewardOnReceiveMessage(milestone.Id));
        else if (currentModel is ChargePackBonusInfo bonus)
            Broker.Default.Publish(new ChargePackBonusOnReceiveMessage(bonus.Id));
    }
}
