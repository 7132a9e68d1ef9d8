/*
 * Holds the mission lists as the server last sent them and tells which rewards can be received.
 * Each Update replaces whole lists and merges nothing. An entry carries just progress, so each
 * check looks up its target in the master table of its category. The many IsReceiveReward and
 * GetCanReceiveMissionIds overloads gather entries in different ways and end in the one check on a
 * single entry.
 */
namespace Korvane.Network.Entities;

/// <summary>The latest list of each kind of mission. A list that has not arrived is empty.</summary>
public sealed partial class PlayerMissionListEntity : Entity<PlayerMissionListEntity>
{
    /// <summary>
    /// Starts as an empty object, not null, so readers need no check before the first response.
    /// </summary>
    public MissionListMain Main { get; private set; } = new();
    public MissionListDaily Daily { get; private set; } = new();
    public MissionListLimited Limited { get; private set; } = new();
    public MissionListCampaign Campaign { get; private set; } = new();
    public MissionListUnitCampaign UnitCampaign { get; private set; } = new();
    public MissionListPickup Pickup { get; private set; } = new();

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>
    /// A new entity is stored at once, so that later callers get the same one and its updates are
    /// not lost.
    /// </summary>
    public static PlayerMissionListEntity GetOrCreate()
    {
        if (EntityRepository.GetOrNull<PlayerMissionListEntity>() is not { } entity)
            EntityRepository.Set(entity = new PlayerMissionListEntity());
        return entity;
    }

    /// <summary>
    /// These three come in one response and are replaced together; the other lists have responses
    /// of their own.
    /// </summary>
    public void Update(MissionListResponse response) => (Daily, Limited, Main) = (response.daily, response.limited, response.main);

    public void Update(MissionCampaignListResponse response) => Campaign = response.campaign;

    public void Update(MissionPickupListResponse response) => Pickup = response.pickup;

    public void Update(MissionListUnitCampaign campaign) => UnitCampaign = campaign;

    /// <summary>
    /// A reward can be received when the count has reached the target and it has not been taken: 10
    /// of 10 counts, 9 of 10 does not. No entry means no reward.
    /// </summary>
    public bool IsReceiveReward(MissionListEntity? entry)
    {
        if (entry is null)
            return false;
        if (GetMissionData(entry) is { } mission)
            return !entry.is_received && entry.achieved_count >= mission.AchievedCount;
        return DataFault.Report<bool>("不正なミッションデータがあります。マスタを確認してください。\n");
    }

    public bool IsReceiveReward(MissionCategory category) => GetCanReceiveMissionIds(category).Any();

    public bool IsReceiveReward(IEnumerable<MissionListEntity> entries) => entries.Any(IsReceiveReward);

    public bool IsReceiveReward(MissionListGroup[] groups) => GetCanReceiveMissionIds(groups).Any();

    /// <summary>The category's own missions first, then its point bonuses.</summary>
    public IEnumerable<int> GetCanReceiveMissionIds(MissionCategory category) => GetCanReceiveMissionIds(category switch
    {
        MissionCategory.daily => [.. Daily.entities, .. Daily.point_info.entities],
        MissionCategory.limited => [.. EntriesOf(category), .. Limited.point_info.entities],
        MissionCategory.campaign =>
            [.. GetCampaignMissionGroupIds().SelectMany(GetCampaignMissionsForMissionGroupId), .. Campaign.point_info.entities],
        MissionCategory.unit_campaign => UnlockedUnitCampaignEntries,
        _ => EntriesOf(category),
    });

    /// <summary>
    /// Worked out while being enumerated. Whoever marks entries as received in between should copy
    /// the ids first, or they drop out of the result.
    /// </summary>
    public IEnumerable<int> GetCanReceiveMissionIds(IEnumerable<MissionListEntity> entries) =>
        entries.Where(IsReceiveReward).Select(entry => entry.mission_id);

    /// <summary>
    /// A group counts by the one entry it holds, not by all the steps the master data has for it.
    /// </summary>
    public IEnumerable<int> GetCanReceiveMissionIds(MissionListGroup[] groups) =>
        GetCanReceiveMissionIds(groups.Select(group => group.entity));

    /// <summary>
    /// Null for categories without point bonuses.
    /// </summary>
    public MissionPointInfo? PointsOf(MissionCategory category) => category switch
    {
        MissionCategory.daily => Daily.point_info,
        MissionCategory.limited => Limited.point_info,
        MissionCategory.campaign => Campaign.point_info,
        _ => null,
    };

    /// <summary>Locked entries are found too.</summary>
    public MissionListEntity? GetMissionListEntity(MissionCategory category, int id) =>
        EntriesOf(category).FirstOrDefault(entry => entry.mission_id == id);

    /// <summary>
    /// The entry's own category picks the table, since an id alone does not tell which mission is
    /// meant.
    /// </summary>
    public IMission? GetMissionData(MissionListEntity entry) =>
        GetMissionData(entry.MissionCategory).FirstWith(static row => row.Id, entry.mission_id);

    /// <summary>
    /// Hands out the master table without copying it, so callers must not write to the array. It is
    /// also typed by its own row class, and storing another kind of mission in it would throw.
    /// </summary>
    public IMission[] GetMissionData(MissionCategory category) => category switch
    {
        MissionCategory.main => Tables.MainMission,
        MissionCategory.daily => Tables.DailyMission,
        MissionCategory.limited => Tables.LimitedMission,
        MissionCategory.campaign => Tables.CampaignMission,
        MissionCategory.unit_campaign => Tables.UnitCampaignMission,
        MissionCategory.pickup => Tables.PickupMission,
        _ => Undefined<IMission>(category),
    };

    /// <summary>
    /// The result is in table order, not in the order of the ids, and unknown ids are left out.
    /// </summary>
    public IMission[] GetMissionData(MissionCategory category, int[] ids) =>
        [.. GetMissionData(category).Where(row => ids.Contains(row.Id))];

    /// <summary>All the steps of the mission that the entry is one step of.</summary>
    public IMission[] GetMissionDataByMissionGroup(MissionListEntity entry)
    {
        // Finds the entry's row first, then the rows that share its group. The group column is
        // passed in because daily missions have none: they are grouped by their own id, so the
        // result is that row alone. An unknown mission is logged and gives an empty array.
        IMission[] GroupIn<T>(T[] table, Func<T, int> groupOf) where T : class, IMission, IMasterData =>
            table.FirstOrDefaultWithErrorLog(entry.mission_id) is { } row ? table.AllWith(groupOf, groupOf(row)) : [];

        return entry.MissionCategory switch
        {
            MissionCategory.main => GroupIn(Tables.MainMission, row => row.MissionGroupId),
            MissionCategory.daily => GroupIn(Tables.DailyMission, row => row.Id),
            MissionCategory.limited => GroupIn(Tables.LimitedMission, row => row.MissionGroupId),
            MissionCategory.campaign => GroupIn(Tables.CampaignMission, row => row.MissionGroupId),
            MissionCategory.unit_campaign => GroupIn(Tables.UnitCampaignMission, row => row.MissionGroupId),
            var other => Undefined<IMission>(other),
        };
    }

    public MissionRewardData[] GetRewards(int rewardGroupId) => Tables.MissionReward.AllWith(row => row.GroupId, rewardGroupId);

    /// <summary>
    /// Reports the category and gives an empty array, so callers can go on enumerating.
    /// </summary>
    static T[] Undefined<T>(MissionCategory category) => DataFault.Report<T[]>($"{category} は定義されていないミッションカテゴリーです") ?? [];

    /// <summary>
    /// The raw entries, without regard to locks and without point bonuses. Callers that look for
    /// receivable rewards must leave out locked entries and add the bonuses themselves, as
    /// GetCanReceiveMissionIds does.
    /// </summary>
    IEnumerable<MissionListEntity> EntriesOf(MissionCategory category) => category switch
    {
        MissionCategory.main => Main.entities,
        MissionCategory.daily => Daily.entities,
        MissionCategory.limited => Limited.mission_groups.Select(group => group.entity),
        MissionCategory.campaign => Campaign.day_groups.SelectMany(day => day.entities),
        MissionCategory.unit_campaign => UnitCampaign.avatar_groups.SelectMany(avatar => avatar.entities),
        MissionCategory.pickup => Pickup.entities,
        _ => Undefined<MissionListEntity>(category),
    };
}
