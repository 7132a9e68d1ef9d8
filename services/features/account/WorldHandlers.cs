/*
 * Lists the worlds of the game data with their groups; neither the request nor the player affects
 * the result.
 */
using MasterData;

namespace Korvane.Services;

static class WorldHandlers
{
    public static PlayerUnsignedWorldListResponse List(PlayerUnsignedWorldListRequest request, Call call) => new()
    {
        all_world_list = [.. MasterDataManager.Current.World.Select(world => new WorldWorld { world_id = world.Id, world_group_id = world.WorldGroupId })],
    };
}
