/*
 * Links a raid schedule to its boss and damage correction rows by schedule id. A found row is
 * kept, while a missing one is searched for again on the next read.
 */
namespace MasterData;

public sealed partial class GuildRaidScheduleData
{
    public bool IsOutOfDate => !ServerDateTime.IsValidWith(StartAt, EndAt);

    public GuildRaidBossScheduleData? GuildRaidBossSchedule => field ??= Tables.GuildRaidBossSchedule.FirstWith(row => row.ScheduleId, Id);

    public GuildRaidDamageCorrectionScheduleData? DamageCorrectionSchedule =>
        field ??= Tables.GuildRaidDamageCorrectionSchedule.FirstWith(row => row.ScheduleId, Id);
}
