/*
 * Finds the world's group and keeps it; a null result is searched for again.
 */
namespace MasterData;

public sealed partial class WorldData
{
    public WorldGroupData? WorldGroup => field ??= Tables.WorldGroup.FirstOrDefaultWithErrorLog(WorldGroupId);
}
