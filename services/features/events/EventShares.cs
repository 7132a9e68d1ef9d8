/*
 * Fills in what the first response and the home screen tell about events, reading it from the
 * player and the listed engagements.
 */
namespace Korvane.Services;

static class EventShares
{
    public static void Share(PlayerInitializeResponse response, Call call) =>
        response.has_challenge_raid = call.Player.SeesEvents;

    public static void Share(HomeResponse response, Call call)
    {
        var player = call.Player;
        // Takes the first open boss whose kind admits the player. With none, the home screen gets
        // no coop and 0 tries left.
        var boss =
            Engagement.Listed(call).FirstOrDefault(one => one is { Type: RaidType.raid_boss, IsOpen: true } && one.Kind.Admits(player));
        response.guild_event_is_recruiting = Engagement.Listed(call).Any(one => one is { Type: RaidType.guild_event, IsRecruiting: true });
        response.game_event = new()
        {
            has_physical_reward = GrandBillHandlers.HasPrizeByPost(call),
            raid_boss_has_coop = boss?.IsRecruiting == true,
            raid_boss_remaining_count = boss?.Tries.Left ?? 0,
        };
    }
}
