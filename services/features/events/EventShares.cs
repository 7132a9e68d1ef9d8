namespace Korvane.Services;

static class EventShares
{
    public static void Share(PlayerInitializeResponse response, Call call) =>
        response.has_challenge_raid = call.Player.SeesEvents;

    public static void Share(HomeResponse response, Call call)
    {
        var player = call.Player;
        var boss =
            Engagement.Listed(call).FirstOrDefault(one => one is { Type: RaidType.raid_boss, IsOpen: true } && one.Kind.Admits(player));
        response.game_event = new()
        {
            has_physical_reward = GrandBillHandlers.HasPrizeByPost(call),
            raid_boss_has_coop = boss is not null,
            raid_boss_remaining_count = boss?.Tries.Left ?? 0,
        };
    }
}
