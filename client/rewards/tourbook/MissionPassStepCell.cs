/*
 * Draws one step of the mission pass track from a MissionPassStepModel, with a
 * MissionPassRewardCell for each prize. Setup copies the model's finished values to the view and
 * keeps the model, so that the click handler, attached once in OnCreated, sends the ids of the
 * step now shown. Neither class receives prizes itself: both publish messages that
 * TownMissionPassLayer answers.
 */
using Korvane.Town;

namespace Pellox.Town.MissionPass;

/// <summary>A step with its free prize and its paid ones, in the states "reached", "received" and "bought".</summary>
public sealed class MissionPassStepCell : InfiniteGridCell
{
    public Text pointText = null!;
    public Gauge gauge = null!;
    public MissionPassRewardCell normalReward = null!;
    public List<MissionPassRewardCell> premiumRewards = [];
    public CommonPushButton receiveButton = null!;

    /// <summary>With one paid prize.</summary>
    public Vector2 minimumSize;

    /// <summary>What each further one adds.</summary>
    public float premiumWidth;

    MissionPassStepModel? model;

    /// <summary>
    /// Depends only on the model and the prototype's sizes, so the layer can call it before any
    /// cell is set up. With a premiumWidth of 80, three paid prizes add 160; Max keeps a step
    /// without paid prizes from shrinking below the minimum.
    /// </summary>
    public Vector2 GetCellSize(MissionPassStepModel step) =>
        minimumSize + new Vector2(premiumWidth * Math.Max(0, step.Rewards.Count(prize => prize.Reward.IsPremiumReward) - 1), 0);

    public void Setup(MissionPassStepModel step)
    {
        model = step;
        pointText.Set(step.AchievePoint);
        gauge.Value = step.Reach;
        // Find gives null for a step without a free prize, and the reward cell then hides.
        normalReward.Setup(Array.Find(step.Rewards, prize => !prize.Reward.IsPremiumReward));
        var premium = step.Rewards.Where(prize => prize.Reward.IsPremiumReward).OrderBy(prize => prize.Reward.RewardId).ToList();
        // Walks the slots and not the prizes, so that slots past the last prize get null and hide
        // instead of keeping those of an earlier step.
        foreach (var (index, cell) in premiumRewards.Index())
            cell.Setup(premium.ElementAtOrDefault(index));
        receiveButton.Node.SetActive(step.CanReceive);
        Node.SetState("reached", step.IsAchieved);
        // Under paid prizes that were never bought it would read as if these had been received.
        Node.SetState("received", step is { IsAchieved: true, CanReceive: false, IsPurchased: true });
        Node.SetState("bought", step.IsPurchased);
    }

    protected override void OnCreated() =>
        receiveButton.OnClickUp.AddListener(() => this.PublishInTown(new ClickReceiveMessage([.. model!.ReceivableIds])));
}

public sealed class MissionPassRewardCell : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public CommonPushButton button = null!;
    public Node effectObject = null!;

    MissionPassReward? reward;

    /// <summary>Without a prize it hides.</summary>
    public void Setup(MissionPassRewardModel? model)
    {
        Node.SetActive(model is not null);
        if (model is null)
            return;
        reward = model.Reward;
        thumbnail.Setup(reward.ItemType, reward.ItemId, reward.ItemQuantity);
        thumbnail.SetEnableOverlay(model.IsReceived);
        effectObject.SetActive(model.CanReceive);
    }

    /// <summary>
    /// Needs a Setup with a prize before the first click, since the reward is read without a null
    /// check.
    /// </summary>
    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() =>
            this.PublishInTown(new MissionPassClickThumbnailMessage(reward!.IsPremiumReward, reward.StepId)));
}
