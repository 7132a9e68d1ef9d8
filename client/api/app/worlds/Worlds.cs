/*
 * Adds parsed times and master data lookups to the raw world records, which hold times as text and
 * worlds as ids.
 */
namespace Korvane.Network.Apis;

public partial class WorldWorld
{
    public DateTimeOffset LastLoginAt => ServerDateTime.ParseOrDefault(last_loggedin_at);
    /// <summary>
    /// Only a found row is kept; a null result is looked up, and logged, again on the next read.
    /// </summary>
    public WorldData? World => field ??= MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(world_id);

    public UniversalData? Universal => MasterDataManager.Current.WorldGroup.FirstOrDefaultWithErrorLog(world_group_id)?.Universal;
    /// <summary>
    /// An unknown world gives null here, and null == true is false, so it counts as outside the
    /// region.
    /// </summary>
    public bool IsInCurrentRegion => World?.ApplicationRegion.IsMatchRegion() == true;

    /// <summary>The server may list worlds that this version of the game data lacks.</summary>
    public bool IsKnown => MasterDataManager.Current.World.FirstOrDefault(world_id) is not null;
}

public partial class WorldMainWorld
{
    public DateTimeOffset UpdatableAt => ServerDateTime.ParseOrDefault(main_world_updatable_at);
}

public partial class WorldWorldLimitation
{
    public DateTimeOffset ExpireAt => ServerDateTime.ParseOrDefault(limitation_expire_at);
}
