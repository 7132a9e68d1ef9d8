/*
 * Gathers the signs that a mission reward waits and answers whether each badge is lit.
 * Achievements reported by the server come in through Add, which sorts them by category and
 * publishes the message for the badge concerned. Missions on deck power are judged by the client
 * instead, and their results are joined in when a badge is read. Clearing or switching off a badge
 * here touches only the reported part.
 */
namespace Korvane.Network.Entities;

/// <summary>What the client knows of missions without asking for their lists: enough to light the badges.</summary>
public sealed partial class PlayerInstantMissionEntity : Entity<PlayerInstantMissionEntity>
{
    /// <summary>
    /// Kept as ids and not as a flag, because a single mission can be asked for as well.
    /// </summary>
    readonly HashSet<int> unitCampaignMissionIds = [];
    /// <summary>
    /// By schedule id; a schedule that is absent counts as off.
    /// </summary>
    readonly Dictionary<int, bool> campaignScheduleBadges = [];
    readonly Dictionary<int, bool> pickupScheduleBadges = [];
    bool hasNormalAchievement;

    public PlayerInstantMissionEntity(MissionAchievementStatus[] statuses) => powerMissions.AddRange(statuses);

    /// <summary>
    /// Goes through Add, so the messages are published while the entity is still being built.
    /// </summary>
    public PlayerInstantMissionEntity(MissionAchievedEntity[] achievements) => Add(achievements);

    /// <summary>A main, daily or limited mission waits.</summary>
    public bool IsClearedNormalMission => hasNormalAchievement || reachedMainIds.Count > 0;

    public bool IsClearedCampaignMission { get; private set; }
    public bool IsClearedUnitCampaignMission => unitCampaignMissionIds.Count > 0;

    public bool IsClearedUnitCampaignByID(int missionId) => unitCampaignMissionIds.Contains(missionId);

    /// <summary>
    /// Lit by either source. UpdateBadgeActive with false leaves it on while a mission on deck
    /// power is reached in the same schedule.
    /// </summary>
    public bool IsCampaignScheduleBadge(int scheduleId) =>
        reachedScheduleIds.Contains(scheduleId) || campaignScheduleBadges.GetValueOrDefault(scheduleId);

    public bool IsPickupScheduleBadge(int scheduleId) => pickupScheduleBadges.GetValueOrDefault(scheduleId);

    /// <summary>
    /// Goes from mission to group to schedule on each read. A mission or group missing from the
    /// master data counts as no match.
    /// </summary>
    public bool IsUnitCampaignScheduleBadge(int scheduleId) => unitCampaignMissionIds.Any(id =>
        MasterDataManager.Current.UnitCampaignMission.FirstOrDefault(id) is { } mission
        && MasterDataManager.Current.UnitCampaignMissionGroup.FirstOrDefault(mission.MissionGroupId)?.ScheduleId == scheduleId);

    public void Add(MissionAchievedEntity[] achievements)
    {
        var tables = MasterDataManager.Current;
        foreach (var achievement in achievements)
        {
            switch (achievement.Category)
            {
                case MissionCategory.pickup:
                    // A mission missing from the master data is logged and lights no schedule, but
                    // the message still goes out.
                    if (tables.PickupMission.FirstOrDefaultWithErrorLog(achievement.Id) is { } pickup)
                        pickupScheduleBadges[pickup.ScheduleId] = true;
                    Broker.Default.Publish(new UpdateOpenedPickupMissionMessage());
                    break;
                case MissionCategory.unit_campaign:
                    unitCampaignMissionIds.Add(achievement.Id);
                    Broker.Default.Publish(new UpdateOpenedUnitCampaignMissionMessage());
                    break;
                case MissionCategory.campaign:
                    // Set before the lookups, so the general badge lights even if the schedule
                    // cannot be found.
                    IsClearedCampaignMission = true;
                    if (tables.CampaignMission.FirstOrDefault(achievement.Id) is { } mission
                        && tables.CampaignMissionGroup.FirstOrDefaultWithErrorLog(mission.MissionGroupId) is { } group)
                        campaignScheduleBadges[group.ScheduleId] = true;
                    Broker.Default.Publish(new UpdateOpenedCampaignMissionMessage());
                    break;
                // Categories without a case of their own share one flag, with no record of which
                // mission it was.
                default:
                    hasNormalAchievement = true;
                    Broker.Default.Publish(new UpdateHomeEntity());
                    break;
            }
        }
    }

    /// <summary>
    /// Takes over a state the caller has worked out, on or off, and publishes nothing. Categories
    /// other than pickup and campaign have no schedule badge to set here and are ignored.
    /// </summary>
    public void UpdateBadgeActive(MissionCategory category, int scheduleId, bool isBadge)
    {
        if (category == MissionCategory.pickup)
            pickupScheduleBadges[scheduleId] = isBadge;
        else if (category == MissionCategory.campaign)
            campaignScheduleBadges[scheduleId] = isBadge;
    }

    /// <summary>
    /// IsClearedNormalMission stays true after this while a main mission on deck power is reached.
    /// </summary>
    public void ClearCacheNormalAchievements()
    {
        hasNormalAchievement = false;
        Broker.Default.Publish(new UpdateHomeEntity());
    }

    public void ClearCacheUnitCampaignAchievements()
    {
        unitCampaignMissionIds.Clear();
        Broker.Default.Publish(new UpdateOpenedUnitCampaignMissionMessage());
    }
}
