namespace Korvane.Common.Charge;

public readonly record struct ChargeRewardOnReceiveMessage(int Id);

/// <summary>One stamp of the Regular's Card, in the state "cleared" or "received" once it is reached.</summary>
public sealed class ChargeRewardCell : InfiniteGridCell
{
    public Text quotaName = null!;
    public Text progressText = null!;
    public Gauge progress = null!;
    public CommonPushButton button = null!;
    public Node isIncreasedObject = null!;
    [Prototype] public CommonItemTypeThumbnail itemThumbnailTemplate = null!;

    int id;

    ComponentPool Pool => field ??= new(itemThumbnailTemplate);

    public void OnUpdate(ChargeRewardInfo row, int points)
    {
        id = row.Id;
        quotaName.Set(row.Name);
        progressText.Format(Math.Min(points, row.Point), row.Point);
        progress.Value = Math.Min(1, (float)points / Math.Max(1, row.Point));
        isIncreasedObject.SetActive(row.IsIncreased);
        Node.SetState("cleared", row.CurrentState == RewardStateType.Cleared);
        Node.SetState("received", row.CurrentState == RewardStateType.Received);
        Pool.ReturnAll();
        foreach (var reward in row.RewardItems)
            Pool.Get<CommonItemTypeThumbnail>().Setup(reward);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => Broker.Default.Publish(new ChargeRewardOnReceiveMessage(id)));
}
