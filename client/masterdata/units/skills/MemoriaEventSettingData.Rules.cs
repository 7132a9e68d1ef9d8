/*
 * Finds the event for RaidType and RaidId and keeps it once found.
 */
namespace MasterData;

public sealed partial class MemoriaEventSettingData
{
    public IGameEvent? Raid => field ??= Tables.GameEventOf(RaidType, RaidId);
}
