namespace Korvane.Services;

/// <summary>How the contests stand, as the Contests menu asks each time it opens.</summary>
static class ContestHandlers
{
    public static BattleListResponse List(BattleListRequest request, Call call) => new()
    {
        guild = Townsfolk.GuildOf(call.Player),
        game_event = new()
        {
            prohibited_period = Engagement.Interval,
            open_raid_boss_ids = [.. Tables.RaidBoss.Where(boss => call.Now.IsWithin(boss.StartAt, boss.EndAt)).Select(boss => boss.Id)],
        },
        pvp = DuelHandlers.Standing(call.Player),
        pvp_ex = DuelHandlers.CupStanding(call),
        gvg = Festival.Today(call),
    };
}
