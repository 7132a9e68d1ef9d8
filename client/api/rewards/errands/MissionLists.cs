/*
 * Adds typed views to the mission list records: the category integer as an enum and end_at parsed
 * on each read. Only the opened unit campaign also looks up game data, by its schedule id.
 */
namespace Korvane.Network.Apis;

public partial class MissionListEntity
{
    public MissionCategory MissionCategory => (MissionCategory)mission_category;
}

public partial class MissionListCampaign
{
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}

public partial class MissionListPickup
{
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}

public partial class MissionListUnitCampaign
{
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}

public partial class MissionListOpenedCampaign
{
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}

public partial class MissionListOpenedUnitCampaign
{
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    /// <summary>
    /// A found row is kept for later reads; a failed lookup stays null and is tried again next
    /// time.
    /// </summary>
    public UnitCampaignMissionScheduleData? Schedule =>
        field ??= MasterDataManager.Current.UnitCampaignMissionSchedule.FirstOrDefaultWithErrorLog(schedule_id);
}
