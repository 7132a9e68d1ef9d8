/*
 * Resolves the scheduled boss; a failed lookup is repeated on the next read.
 */
namespace MasterData;

public sealed partial class GuildRaidBossScheduleData
{
    public GuildRaidBossData? GuildRaidBoss => field ??= Tables.GuildRaidBoss.FirstOrDefaultWithErrorLog(GuildRaidBossId);
}
