using Band = MasterData.IGuildRaidRanking;

namespace Korvane.Services;

public sealed partial class Player
{
    /// <summary>The catch that the player has pulled at, until it is landed or its day is over.</summary>
    public HookedCatch? HookedCatch { get; set; }

    /// <summary>The last day whose ranking prizes have been posted.</summary>
    public DateOnly CatchesSettledUntil { get; set; }

    /// <summary>The places that were paid and not yet shown.</summary>
    public CatchPlaces? UnseenDailyPlaces { get; set; }

    /// <inheritdoc cref="UnseenDailyPlaces"/>
    public CatchPlaces? UnseenWeeklyPlaces { get; set; }
}

public sealed record HookedCatch(DateTimeOffset DayStart, int GuildId, int BossId, long Size);

public sealed record CatchPlaces(int Own, int OwnPrizeId, int Guild, int GuildPrizeId);

/// <summary>Posts what the Big Catch owes the player, whether or not they come to look, and whichever guild they are in by then.</summary>
static class CatchPrizes
{
    const int DaysAWeek = 7;

    static readonly Words LandedNote = new("Your share of the Big Catch.", "大物釣りの、あなたの分け前です。");
    static readonly Words OwnNote = new("For your place at the Big Catch.", "大物釣りの番付の、ごほうびです。");
    static readonly Words GuildNote = new("For your guild's place at the Big Catch.", "大物釣りの、ギルドの番付のごほうびです。");

    /// <summary>For the days and weeks that have ended with a turn of the player's in them.</summary>
    public static void DeliverWhatIsDue(Player player, DateTimeOffset now)
    {
        var (settled, yesterday) = (player.CatchesSettledUntil, now.GameDate.AddDays(-1));
        if (settled >= yesterday)
            return;
        player.CatchesSettledUntil = yesterday;
        PayIfLanded(player, now);
        player.HookedCatch = null;

        foreach (var day in JustEnded(turn => turn.At.DayStart, days: 1))
            player.UnseenDailyPlaces = PayPlaces(day, 1, Tables.GuildRaidPlayerDailyRanking, Tables.GuildRaidGuildDailyRanking);
        foreach (var week in JustEnded(turn => turn.At.WeekStart, DaysAWeek))
            player.UnseenWeeklyPlaces = PayPlaces(week, DaysAWeek, Tables.GuildRaidPlayerWeeklyRanking, Tables.GuildRaidGuildWeeklyRanking);

        IEnumerable<DateTimeOffset> JustEnded(Func<Catch, DateTimeOffset> startOf, int days) =>
            from start in player.Catches.Select(startOf).Distinct()
            let lastDay = start.GameDate.AddDays(days - 1)
            where lastDay > settled && lastDay <= yesterday
            select start;

        CatchPlaces PayPlaces(DateTimeOffset start, int days, IEnumerable<Band> ownBands, IEnumerable<Band> guildBands)
        {
            var turns = new BigCatch(player, now).Of(start, days);
            var own = PlaceOf(Catch.ThePlayer, turns, turn => turn.Who);
            var guild = PlaceOf(turns.Last(turn => turn.Who == Catch.ThePlayer).GuildId, turns, turn => turn.GuildId);
            var places = new CatchPlaces(own, PrizeOf(own, ownBands, start), guild, PrizeOf(guild, guildBands, start));
            Post.Send(player, now, OwnNote, GoodsOf(places.OwnPrizeId));
            Post.Send(player, now, GuildNote, GoodsOf(places.GuildPrizeId));
            return places;
        }
    }

    /// <returns>Whether the share was posted just now.</returns>
    public static bool PayIfLanded(Player player, DateTimeOffset now)
    {
        if (player.HookedCatch is not { } hooked)
            return false;
        var turns = new BigCatch(player, now).Of(hooked.DayStart, days: 1);
        if (turns.Where(turn => turn.GuildId == hooked.GuildId).Sum(turn => turn.Damage) < hooked.Size)
            return false;
        player.HookedCatch = null;
        player.Guilds.Find(guild => guild.Id == hooked.GuildId)?.Exp += Tables.GuildRaidBoss.Row(hooked.BossId).Experience;
        Post.Send(player, now, LandedNote, Tables.GuildRaidBossReward.AllWith(row => row.GuildRaidBossId, hooked.BossId)
            .Select(row => new Goods(row.RewardType, row.RewardItemId, row.RewardQuantity)));
        return true;
    }

    static int PlaceOf(int key, List<Catch> turns, Func<Catch, int> keyOf) =>
        1 + BigCatch.Ranked(turns, keyOf).FindIndex(line => line.Key == key);

    // After a long absence that week has left the game data, and the oldest one stands in for it.
    static int PrizeOf(int place, IEnumerable<Band> bands, DateTimeOffset start)
    {
        var scheduleId = (BigCatch.ScheduleAt(start) ?? Tables.GuildRaidSchedule[0]).Id;
        return bands.Where(band => band.GuildRaidScheduleId == scheduleId && band.GuildRaidFromRank <= place)
            .FirstOrDefault(band => band.GuildRaidToRank == 0 || place <= band.GuildRaidToRank)?.GuildRaidPlayerGroupId ?? 0;
    }

    static IEnumerable<Goods> GoodsOf(int prizeId) => Tables.GuildRaidRankingPlayerReward.AllWith(row => row.RewardGroupId, prizeId)
        .Select(row => new Goods(row.RewardType, row.RewardItemId, row.RewardQuantity));
}
