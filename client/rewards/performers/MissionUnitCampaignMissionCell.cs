/*
 * Binds one errand to a grid cell, with its progress, a reward row for up to two performers, and
 * buttons to receive or to go and work on it. Setup reads the player's entries and the group's
 * master rows, and keeps the task, the entries and a unit id in fields for the click handlers,
 * which are added once. The buttons only publish messages; nothing is received or opened here.
 */
using Korvane.Town;
using Korvane.Town.Mission;

namespace Pellox.Town.MissionUnitCampaign;

/// <summary>One task of a campaign, which each of its performers does for a reward of their own.</summary>
public sealed class MissionUnitCampaignMissionCell : InfiniteGridCell
{
    public Text titleText = null!;
    public Gauge progressGauge = null!;
    public Text achievementRateText = null!;
    public CommonPushButton progressButton = null!;
    public CommonPushButton acceptButton = null!;

    /// <summary>For the first and the second performer.</summary>
    [Below] public List<MissionUnitCampaignRewards> rewards = [];

    UnitCampaignMissionGroupData? task;
    MissionListEntity[] unlockEntities = [];
    int unitId;

    static PlayerMissionListEntity Missions => PlayerMissionListEntity.GetOrCreate();

    public void Setup(UnitCampaignMissionGroupData group, bool isSingle)
    {
        // Has to come before the next line overwrites the task, because it passes the previous
        // transition type, null on the first call, together with the new one.
        Node.ShowPlace(task?.TransitionType, group.TransitionType);
        (task, unlockEntities) = (group, Missions.GetUnitCampaignMissionListEntity(group.Id));
        var rows = Missions.GetUnitCampaignMissionDataByGroupId(group.Id).OrderBy(row => row.AvatarId).ToList();
        // The gauge follows whoever is nearest to a reward that is still to be had, and "Go" leads to them.
        var awaited = rows.Where(row => unlockEntities.Any(entry => entry.mission_id == row.Id && !entry.is_received)).ToList();
        // If no row is awaited, all rows compete. With counts of 3 and 7 and both rewards open,
        // the 7 wins; once the 7 has been received, the 3 does.
        var nearest = (awaited is [] ? rows : awaited).MaxBy(row => Missions.GetUnitCampaignMissionAchievedCount(row.Id));
        // Capped at the goal, so 12 done of 10 reads as 10 of 10 and the gauge stops at 1.
        var count = nearest is null ? 0 : Math.Min(group.AchievedCount, Missions.GetUnitCampaignMissionAchievedCount(nearest.Id));
        unitId = MasterDataManager.Current.SubUnitAvatar.FirstOrDefault(nearest?.AvatarId ?? 0)?.WearableSubUnitId ?? 0;
        var canReceive = Missions.IsReceiveReward(unlockEntities);
        // All is true for an empty array, so the pattern first demands an entry. Otherwise an
        // errand without entries would show as received.
        var allReceived = unlockEntities is [_, ..] && unlockEntities.All(entry => entry.is_received);

        titleText.Value = group.Title;
        achievementRateText.Format(count, group.AchievedCount);
        progressGauge.Value = (float)count / group.AchievedCount;
        Node.SetState("received", allReceived);
        acceptButton.Node.SetActive(canReceive);
        progressButton.Node.SetActive(!allReceived && group.TransitionType != MissionTransitionType.none);
        Node.SetState("receivable", canReceive);
        // This changes the colour only. Without entries the button still takes the click, and its
        // handler answers with a toast.
        progressButton.SetColor(unlockEntities is [_, ..]);
        rewards[0].Node.SetActive(!isSingle);
        Show(rewards[0], rows is [var earlier, _, ..] ? earlier : null);
        // Two rows fill both slots in order of avatar id. A single row goes here, as Min(1, 0) is
        // 0, while the slot above gets null. No rows give index -1, for which ElementAtOrDefault
        // returns null.
        Show(rewards[1], rows.ElementAtOrDefault(Math.Min(1, rows.Count - 1)));
    }

    protected override void OnCreated()
    {
        acceptButton.OnClickUp.AddListener(() => this.PublishInTown(
            new MissionRewardReceiveMessage(MissionCategory.unit_campaign, [.. Missions.GetCanReceiveMissionIds(unlockEntities)])));
        progressButton.OnClickUp.AddListener(() =>
        {
            var place = task!.TransitionType;
            if (unlockEntities is [])
                this.ShowLocalizedToast("TownUnitCampaignMissionLayer-NotHave-Message");
            else
                this.PublishInTown(
                    new MissionTransitionMessage(place, place == MissionTransitionType.member ? unitId : task.TransitionOptionId));
        });
    }

    /// <summary>
    /// A null mission becomes reward group 0 and not received, since no entry's id equals null.
    /// </summary>
    void Show(MissionUnitCampaignRewards row, UnitCampaignMissionData? mission) =>
        row.Setup(mission?.RewardGroupId ?? 0, unlockEntities.Any(entry => entry.mission_id == mission?.Id && entry.is_received));
}

/// <summary>What one performer gets for a task. A click lists it.</summary>
public sealed class MissionUnitCampaignRewards : Component
{
    public List<CommonItemTypeThumbnail> thumbnails = [];
    public CommonPushButton confirmButton = null!;

    int rewardGroupId;

    public void Setup(int groupId, bool isReceived)
    {
        // Stores the group id in the same step, so that a click asks for the rewards last shown
        // here.
        var rewards = PlayerMissionListEntity.GetOrCreate().GetRewards(rewardGroupId = groupId);
        thumbnails.Show(rewards, isReceived);
        confirmButton.IsInteractable = rewards is [_, ..];
    }

    protected override void OnCreated() =>
        confirmButton.OnClickUp.AddListener(() => this.PublishInTown(new MissionBonusRewardDetailMessage(rewardGroupId)));
}
