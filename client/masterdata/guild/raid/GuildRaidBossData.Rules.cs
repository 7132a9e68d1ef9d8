/*
 * Finds the boss's sub unit and keeps it once found.
 */
namespace MasterData;

public sealed partial class GuildRaidBossData
{
    public SubUnitData? SubUnit => field ??= Tables.SubUnit.FirstOrDefaultWithErrorLog(SubUnitId);
}
