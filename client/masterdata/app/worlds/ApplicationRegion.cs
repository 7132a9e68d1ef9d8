/*
 * App regions; HasLimitedRegion takes none to mean no limit.
 */
namespace MasterData;

public enum ApplicationRegion
{
    none = 0,
    japan = 1,
    world_wide = 2,
}
