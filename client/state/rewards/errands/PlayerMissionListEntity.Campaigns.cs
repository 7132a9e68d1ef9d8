/*
 * Joins the campaign lists from the server with the master data that says which group, day and tab
 * a mission belongs to. The server knows days, locks and progress; the master data knows groups
 * and tabs. Most questions about a day go through its groups to
 * GetCampaignMissionsForMissionGroupId, where locked days drop out, and from there to the check
 * for receivable rewards. Nothing is cached, so the answers follow the latest list.
 */
namespace Korvane.Network.Entities;

// A campaign is split into days, and each day into tabs of one mission group each.
public partial class PlayerMissionListEntity
{
    /// <summary>
    /// Depends on the schedule of the campaign list held now, so it changes when another list
    /// arrives.
    /// </summary>
    CampaignMissionGroupData[] CampaignGroups => Tables.CampaignMissionGroup.AllWith(group => group.ScheduleId, Campaign.schedule_id);

    IEnumerable<MissionListEntity> UnlockedUnitCampaignEntries =>
        UnitCampaign.avatar_groups.Where(avatar => !avatar.is_locked).SelectMany(avatar => avatar.entities);

    public int[] GetCampaignMissionGroupIds() => [.. CampaignGroups.Select(group => group.Id)];

    /// <summary>
    /// Comes from the server's list, unlike the groups and tabs, and includes locked days.
    /// </summary>
    public int[] GetCampaignMissionDays() => [.. Campaign.day_groups.Select(group => group.day).Distinct()];

    public CampaignMissionGroupData[] GetCampaignMissionGroups(int day) => CampaignGroups.AllWith(group => group.Day, day);

    public int[] GetCampaignMissionTabIds(int day) => [.. GetCampaignMissionGroups(day).Select(group => group.TabId)];

    /// <summary>
    /// An unknown group is logged and gives day 0 and tab 0.
    /// </summary>
    public (int Day, int TabId) GetCampaignMissionDayAndTab(int missionGroupId) =>
        Tables.CampaignMissionGroup.FirstOrDefaultWithErrorLog(missionGroupId) is { } group ? (group.Day, group.TabId) : default;

    /// <summary>The group of that tab. A day without the tab gives the group that most needs the player's attention.</summary>
    public int? GetCampaignMissionGroupId(int day, int tab)
    {
        var groups = GetCampaignMissionGroups(day);
        // The order is the asked tab, a reward to receive, a mission not yet received, then the
        // first group. If the tab is missing, group A is finished, B is in progress and C has a
        // reward, the result is C. It is null just for a day without groups.
        var chosen = groups.FirstOrDefault(group => group.TabId == tab)
            ?? groups.FirstOrDefault(HasReceivable)
            ?? groups.FirstOrDefault(HasUnreceived)
            ?? groups.FirstOrDefault();
        return chosen?.Id;
    }

    /// <summary>Empty while the group's day is locked.</summary>
    public MissionListEntity[] GetCampaignMissionsForMissionGroupId(int missionGroupId)
    {
        var day = GetCampaignMissionDayAndTab(missionGroupId).Day;
        // A day's entries mix the missions of its groups, so they are narrowed to one group by the
        // master data afterwards.
        var open = Campaign.day_groups.Where(group => !group.is_locked && group.day == day).SelectMany(group => group.entities);
        return [.. open.Where(entry => Tables.CampaignMission.FirstOrDefault(entry.mission_id)?.MissionGroupId == missionGroupId)];
    }

    public IEnumerable<int> GetCanReceiveMissionIds(int campaignMissionGroupId) =>
        GetCanReceiveMissionIds(GetCampaignMissionsForMissionGroupId(campaignMissionGroupId));

    public bool IsReceiveReward(int day) => GetCampaignMissionGroups(day).Any(HasReceivable);

    /// <summary>
    /// A tab the day lacks is answered for the group chosen in its place.
    /// </summary>
    public bool IsReceiveReward(int day, int tab) =>
        GetCampaignMissionGroupId(day, tab) is { } groupId && GetCanReceiveMissionIds(groupId).Any();

    /// <summary>
    /// A day without groups or a locked day has no missions to look at and gives true.
    /// </summary>
    public bool IsClear(int day) => !GetCampaignMissionGroups(day).Any(HasUnreceived);

    public MissionListEntity[] GetUnitCampaignMissionListEntity(int groupId) =>
    [
        .. UnlockedUnitCampaignEntries
            .Where(entry => Tables.UnitCampaignMission.FirstOrDefault(entry.mission_id)?.MissionGroupId == groupId),
    ];

    /// <summary>
    /// Finds missions of locked avatars too; one that is not listed counts as 0.
    /// </summary>
    public int GetUnitCampaignMissionAchievedCount(int missionId) =>
        GetMissionListEntity(MissionCategory.unit_campaign, missionId)?.achieved_count ?? 0;

    /// <summary>
    /// Keeps only rows for which the server has sent an entry, locked avatars included.
    /// </summary>
    public UnitCampaignMissionData[] GetUnitCampaignMissionDataByGroupId(int groupId) =>
    [
        .. Tables.UnitCampaignMission
            .Where(row => row.MissionGroupId == groupId && GetMissionListEntity(MissionCategory.unit_campaign, row.Id) is not null),
    ];

    bool HasReceivable(CampaignMissionGroupData group) => GetCanReceiveMissionIds(group.Id).Any();

    /// <summary>
    /// Wider than HasReceivable: missions still in progress count as well.
    /// </summary>
    bool HasUnreceived(CampaignMissionGroupData group) => GetCampaignMissionsForMissionGroupId(group.Id).Any(entry => !entry.is_received);
}
