namespace Korvane.Town.Mission;

/// <summary>A screen that lists errands. It collects their rewards, shows what a prize holds, and jumps to where one is done.</summary>
public abstract class MissionListLayer<T> : ViewLayer<T> where T : Properties, new()
{
    public string receivedDialogTitleLocalizationKey = "ClaimRewards";
    public string receivedDialogBodyLocalizationKey = "ClaimRewardsMessage";

    MissionCategory? collected;

    protected static PlayerMissionListEntity Missions => PlayerMissionListEntity.GetOrCreate();

    /// <summary>Whether a return from that view cannot have changed any errand.</summary>
    protected static bool ChangesNothing(string viewName) => viewName
        is TownMissionTotalBonusDialogLayer.ViewName or "TownMissionSummaryDialog" or "TutorialTextDialog" or "CommonItemConvertDialog";

    protected override void InitializeOnce()
    {
        this.WhileShown<MissionRewardReceiveMessage>(message => RewardReceiveRequest(message.MissionCategory, message.MissionIds));
        this.WhileShown<MissionBonusRewardDetailMessage>(message =>
            TownMissionTotalBonusDialogLayer.Open(new() { Rewards = Missions.GetRewards(message.MissionRewardGroupId) }));
        this.WhileShown<MissionTransitionMessage>(message =>
            MissionTransition.TransitionView(this, message.MissionTransitionType, message.TransitionOptionId));
        this.WhileShown<MissionTransitionAfterMessage>(message => Close(message.OnClosed));
    }

    /// <summary>Gets out of the way of a jump.</summary>
    protected virtual void Close(Action onClosed) => onClosed();

    protected void AllReceive(MissionCategory category)
    {
        if (Missions.GetCanReceiveMissionIds(category).ToArray() is [_, ..] ids)
        {
            collected = category;
            this.PublishInTown(new MissionRewardReceiveMessage(category, ids));
        }
        else
            Log.Error($"{category}には受け取れるミッションがありません。");
    }

    /// <summary>To be called with each new list: after "Collect All", the prizes that its points have reached follow.</summary>
    protected void ReceiveReachedPrizes()
    {
        (var category, collected) = (collected, null);
        if (category is not null && Missions.PointsOf(category.Value) is { } points
            && Missions.GetCanReceiveMissionIds(points.entities).ToArray() is [_, ..] prizes)
            this.PublishInTown(new MissionRewardReceiveMessage(category.Value, prizes));
    }

    // The list is asked for again when the received items are put away.
    void RewardReceiveRequest(MissionCategory category, int[] ids) => this.Send(
        new MissionReceiveRequest { mission_category = (int)category, mission_ids = ids },
        answer => ItemDialogUtility.StartGetFlow(
            answer.updated_items, receivedDialogTitleLocalizationKey, receivedDialogBodyLocalizationKey, answer.converted_items));
}
