namespace Korvane.Services;

static class EventShares
{
    const int RaidBossTriesADay = 3;

    public static void Share(PlayerInitializeResponse response, Call call) =>
        response.has_challenge_raid = call.Player.SeesEvents;

    public static void Share(HomeResponse response, Call call)
    {
        var (player, now) = (call.Player, call.Now);
        var hasRaidBoss = player.HasOpened("RaidBoss") && Tables.RaidBoss.Any(boss => now.IsWithin(boss.StartAt, boss.EndAt));
        response.game_event = new()
        {
            has_physical_reward = player.HasPrizeToClaim
                && Tables.RaidRankingEvent.Any(row => row.PhysicalRewardStartAt <= now && now <= row.PhysicalRewardEndAt),
            raid_boss_has_coop = hasRaidBoss && player.GuildId != 0,
            raid_boss_remaining_count = hasRaidBoss ? RaidBossTriesADay : 0,
        };
    }
}
