/*
 * Answers the menu by settling the duels and the cup up to the moment of the call and only then
 * reading how they stand. Asking is therefore not a mere read: hours that have struck since the
 * last time can bring visitors, change places and post prizes.
 */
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
        pvp = DuelStanding(call),
        pvp_ex = CupStanding(CupHandlers.Open(call)),
        gvg = Festival.Today(call),
    };

    /// <summary>For a player who has a game behind them.</summary>
    public static void Backdate(Player player, DateTimeOffset now)
    {
        new PierDuels(player, now).Backdate();
        new TwilightCup(player, now).Backdate();
        new LampRound(player, now).Backdate();
    }

    static PvpPvpInfo DuelStanding(Call call)
    {
        // Standing reads the ladder as saved, so the hours passed are settled first; otherwise the
        // menu would show an outdated place.
        new PierDuels(call.Player, call.Now).CatchUp();
        return DuelHandlers.Standing(call.Player);
    }

    static PvpExOverview CupStanding(TwilightCup cup) =>
        new() { challenge = cup.Tries, is_opened_world = true, ranking = cup.PlaceOf(Contest.Own) };
}
