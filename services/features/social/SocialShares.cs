/*
 * Lists the ids the player has blocked in the initialize response, with the caller's world id.
 */
namespace Korvane.Services;

static class SocialShares
{
    public static void Share(PlayerInitializeResponse response, Call call) => response.block_list =
        [.. call.Player.Blocks.Keys.Select(id => new PlayerInitializeResponseBlockList { player_id = id, world_id = call.WorldId })];
}
