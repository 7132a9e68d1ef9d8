/*
 * Judges the missions on deck power without asking the server. The update methods fill in targets
 * from the master data, and NotifyAchievedMission then holds them against the strongest deck and
 * keeps the reached ids, which the badge properties of this class read. Rewards received and lists
 * from the server change the statuses themselves. A status takes part in the comparison just when
 * its master data has been filled in.
 */
namespace Korvane.Network.Entities;

// The missions on the power of the best deck, which the client judges by itself. A mission id is unique only within its category.
public partial class PlayerInstantMissionEntity
{
    readonly List<MissionAchievementStatus> powerMissions = [];
    HashSet<int> reachedMainIds = [];
    /// <summary>
    /// Holds schedule ids, not mission ids, because a campaign's badge belongs to the schedule.
    /// </summary>
    HashSet<int> reachedScheduleIds = [];

    /// <summary>
    /// Filtered once on first use and kept for the life of this entity.
    /// </summary>
    public int[] TotalBattlePointCountGroupIds => field ??=
    [
        .. MasterDataManager.Current.MissionCountGroup
            .Where(row => row.MissionType == MissionType.main_deck_total_battle_point)
            .Select(row => row.Id),
    ];

    /// <summary>
    /// Without its master data a status has no target to compare with, so it is left out.
    /// </summary>
    IEnumerable<MissionAchievementStatus> MissionsWithTarget => powerMissions.Where(status => status.IsCachedMasterData);

    /// <summary>Fills in the targets of the main missions, unless that has been done.</summary>
    public void UpdateMainMissionStatus()
    {
        if (powerMissions.All(status => status is { Category: MissionCategory.main, IsCachedMasterData: true }))
            return;
        // Missions not yet known get a status here through StatusOf; known ones are filled in
        // where they are.
        foreach (var row in MasterDataManager.Current.MainMission.Where(row => TotalBattlePointCountGroupIds.Contains(row.CountGroupId)))
            StatusOf(MissionCategory.main, row.Id).UpdateMainMission(row.Id, row.Title, row.AchievedCount, row.StartAt);
        NotifyAchievedMission();
    }

    public void UpdateCampaignMissionStatus(int scheduleId)
    {
        if (!powerMissions.All(status => status.CampaignMissionScheduleId == scheduleId && status.IsCachedMasterData))
        {
            // A campaign mission names only its group, so the schedule has to be reached through
            // the groups.
            var groups = MasterDataManager.Current.CampaignMissionGroup.AllWith(group => group.ScheduleId, scheduleId);
            var rows = MasterDataManager.Current.CampaignMission.Where(row =>
                TotalBattlePointCountGroupIds.Contains(row.CountGroupId) && groups.Any(group => group.Id == row.MissionGroupId));
            foreach (var row in rows)
                StatusOf(MissionCategory.campaign, row.Id).UpdateCampaignMission(row.Id, row.Title, row.AchievedCount, scheduleId);
        }
        // Runs even if the targets were already there, because the deck may have changed since the
        // last call.
        NotifyAchievedMission();
    }

    /// <summary>Holds the missions against the best deck as it is now, and announces badges that change.</summary>
    public void NotifyAchievedMission()
    {
        // With no deck entity or no deck, the power counts as 0.
        var power = EntityRepository.GetOrNull<DeckEntity>()?.GetHighestTotalPowerDeck()?.TotalBattlePoint ?? 0;
        // The lookup is built at once, and gives an empty sequence for a category in which nothing
        // is reached.
        var reached = MissionsWithTarget.Where(status => status.GetAchievedTotalBattlePoint(power)).ToLookup(status => status.Category);

        HashSet<int> mainIds = [.. reached[MissionCategory.main].Select(status => status.Id)];
        if (mainIds.Count + reachedMainIds.Count > 0 && !mainIds.Overlaps(reachedMainIds))
        {
            reachedMainIds = mainIds;
            Broker.Default.Publish(new UpdateHomeEntity());
        }

        HashSet<int> scheduleIds = [.. reached[MissionCategory.campaign].Select(status => status.CampaignMissionScheduleId)];
        // Also true when the last reached schedule has just dropped out, so that its badge can go
        // off. Nothing is published if there was none before and is none now.
        if (scheduleIds.Count + reachedScheduleIds.Count > 0)
        {
            reachedScheduleIds = scheduleIds;
            Broker.Default.Publish(new UpdateOpenedCampaignMissionMessage());
        }
    }

    /// <summary>The rewards of these missions have been received.</summary>
    public void ResponseAchievedIds(MissionCategory category, int[] missionIds)
    {
        if (missionIds.Length == 0)
            return;
        foreach (var status in powerMissions.Where(status => status.Category == category && missionIds.Contains(status.Id)))
            status.Received();
        // Received missions are judged again, so the badges follow without waiting for a change of
        // deck.
        NotifyAchievedMission();
    }

    public void ServerFirstAchieved(MissionListMain main) => MarkAchieved(MissionCategory.main, main.entities);

    public void ServerFirstAchieved(MissionListCampaign campaign) =>
        MarkAchieved(MissionCategory.campaign, [.. campaign.day_groups.SelectMany(day => day.entities)]);

    /// <summary>
    /// Takes the highest target known to be reached and marks each target up to it, in both
    /// categories, since the deck is the same. With targets 1000, 2000 and 5000 and the 2000 one
    /// listed as reached, 1000 and 2000 are marked and 5000 is not. Targets must have been filled
    /// in before.
    /// </summary>
    void MarkAchieved(MissionCategory category, MissionListEntity[] listed)
    {
        bool IsListedAsReached(MissionAchievementStatus status) => status.Category == category
            && listed.Any(entry => entry.mission_id == status.Id && entry.achieved_count >= status.TargetTotalBattlePointCount);

        // Whoever once reached a target has passed all lower ones.
        var highest = MissionsWithTarget
            .Where(status => status.IsAchieved || IsListedAsReached(status))
            .Max(status => (long?)status.TargetTotalBattlePointCount);
        // With nothing reached, highest is null and the comparison is false throughout, so no
        // status is marked.
        foreach (var status in MissionsWithTarget.Where(status => status.TargetTotalBattlePointCount <= highest))
            status.Achieved();
    }

    /// <summary>
    /// A status added here has been given neither category nor id. The caller must fill it in at
    /// once, or later calls will not find it.
    /// </summary>
    MissionAchievementStatus StatusOf(MissionCategory category, int missionId)
    {
        if (powerMissions.FirstWith(status => (status.Category, status.Id), (category, missionId)) is not { } found)
            powerMissions.Add(found = new());
        return found;
    }
}
