namespace Korvane.Town.Mission;

/// <summary>One errand of a list. It is in the state "done" or "received", and in that of the place where it is done.</summary>
public abstract class MissionCellBase : InfiniteGridCell
{
    public Text titleText = null!;
    public Gauge progressGauge = null!;
    public Text achievementRateText = null!;
    public Text? pointText;
    public CommonPushButton? progressButton;
    public CommonPushButton? acceptButton;
    public List<CommonItemTypeThumbnail> thumbnails = [];

    protected IMission? Mission { get; private set; }
    protected abstract MissionCategory Category { get; }

    static PlayerMissionListEntity Missions => PlayerMissionListEntity.GetOrCreate();

    /// <summary>What can be collected first, what has been collected last. Entries without a row are left out.</summary>
    public static CellData[] InOrder(IEnumerable<MissionListEntity> entries) => [..
        from entry in entries
        let row = Missions.GetMissionData(entry)
        where row is not null
        orderby entry.is_received, Missions.IsReceiveReward(entry) descending, row.SortOrder
        select new CellData(entry, row)];

    /// <param name="forceReceived">Counts for a mission that has no entry, as does the progress so far.</param>
    public void Setup(CellData data, bool forceReceived = false, int countSoFar = 0)
    {
        Node.ShowPlace(Mission?.TransitionType, data.MasterData.TransitionType);
        var mission = Mission = data.MasterData;
        var (isDone, isReceived) = (Missions.IsReceiveReward(data.Response), data.Response?.is_received ?? forceReceived);
        var count = data.Response?.achieved_count ?? (isReceived ? mission.AchievedCount : countSoFar);

        titleText.Value = mission.Title;
        achievementRateText.Format(count, mission.AchievedCount);
        progressGauge.Value = (float)count / mission.AchievedCount;
        pointText?.SetOrHide(mission.Point == 0 ? null : mission.Point);
        Node.SetState("done", isDone);
        Node.SetState("received", isReceived);
        acceptButton?.Node.SetActive(isDone);
        progressButton?.Node.SetActive(!isDone && !isReceived && mission.TransitionType != MissionTransitionType.none);
        thumbnails.Show(data.Rewards, isReceived);
    }

    protected override void OnCreated()
    {
        progressButton?.OnClickUp.AddListener(() =>
            this.PublishInTown(new MissionTransitionMessage(Mission!.TransitionType, Mission.TransitionOptionId)));
        acceptButton?.OnClickUp.AddListener(() => this.PublishInTown(new MissionRewardReceiveMessage(Category, [Mission!.Id])));
    }

    public sealed record CellData(MissionListEntity? Response, IMission MasterData)
    {
        public MissionRewardData[] Rewards => Missions.GetRewards(MasterData.RewardGroupId);
    }
}

static class MissionCellParts
{
    /// <summary>Fills as many slots as there are rewards, and hides the rest.</summary>
    public static void Show(this List<CommonItemTypeThumbnail> slots, MissionRewardData[] rewards, bool isReceived)
    {
        foreach (var (index, slot) in slots.Index())
        {
            slot.Node.SetActive(index < rewards.Length);
            if (rewards.ElementAtOrDefault(index) is not { } reward)
                continue;
            slot.Setup(reward.ItemType, reward.ItemId, reward.Quantity);
            slot.SetEnableOverlay(isReceived);
        }
    }

    public static void ShowPlace(this Node row, MissionTransitionType? former, MissionTransitionType place)
    {
        if (former is not null)
            row.SetState($"{former}", false);
        row.SetState($"{place}", true);
    }
}
