/*
 * Rings the timetable of the lamp game: oil for the player's performers, then a count of the lit
 * lamps that gives points and prizes. Bells lists the moments of the whole map in a fixed order,
 * and Next takes the one at index BellsRung, so each handler must raise that number by one. Count
 * leads on to the season's points, the day's prizes and, after the last phase, the prize for the
 * place. Prizes pass through PostPrize, which holds back those from the time when the game played
 * itself.
 */
namespace Korvane.Services;

// The timetable: at the interval and at the end of each day there is more oil, and soon after the lamps are counted.
sealed partial class LampGame
{
    public int PrizeGroupOf(Lamp lamp, MultiPvpRewardType type) => Tables.MultiPvpSiteRewardGroup
        .First(row => (row.RewardType, row.SiteLevel, row.League) == (type, lamp.Level, map.League)).Id;

    /// <summary>
    /// Four bells a day: oil and count at the interval, oil and count at the end. Phases go on
    /// across days, so three days have phases 1 to 6 and 12 bells. BellsRung is saved as an index
    /// into this list, so its order and length must not change while a map is in play.
    /// </summary>
    IEnumerable<(DateTimeOffset At, Action Happen)> Bells()
    {
        var phase = 0;
        foreach (var day in map.Days)
        {
            foreach (var time in new[] { MultiPvpTimeSettingType.game_phase_time, MultiPvpTimeSettingType.game_end_phase_time })
            {
                // Each count keeps its own number, as phase goes on rising while the list is read.
                var (number, counted) = (++phase, At(day, time).AddSeconds(MultiPvpSettingType.give_ranking_point_seconds.ToValue()));
                yield return (At(day, time), PourOil);
                yield return (counted, () => Count(number, counted, isEndOfDay: time == MultiPvpTimeSettingType.game_end_phase_time));
            }
        }
    }

    void PourOil()
    {
        // Without this step Next would offer the same bell again and CatchUp would never end.
        map.BellsRung++;
        foreach (var member in map.Own.Members.Values)
            member.Oil = Math.Min(member.Oil + 1, MultiPvpSettingType.max_unit_useable_count.ToValue());
    }

    void Count(int phase, DateTimeOffset at, bool isEndOfDay)
    {
        map.BellsRung++;
        // Houses have level 0 and earn nothing. The Strays' seat is -1, which is no index into
        // Troupes.
        var (before, lit) = (map.Own.Points, map.Lamps.FindAll(lamp => lamp.Level > 0 && lamp.Seat != LampMap.Strays));
        foreach (var lamp in lit)
            map.Troupes[lamp.Seat].Points += isEndOfDay ? lamp.Rules.PointAtEndOfConquest : lamp.Rules.PointAtCheckpoint;
        Tell(new(++map.LastId, at, MultiPvpProgressStatus.get_point) { Phase = phase, Points = map.Own.Points - before });
        AddSeasonPoints(map.Own.Points - before, at);
        if (isEndOfDay)
            PostPrize(at, lit.Where(lamp => lamp.Seat == LampMap.OwnSeat).SelectMany(lamp => PrizeOf(lamp, MultiPvpRewardType.owned_site)),
                new("For the lamps that you kept lit today.", "今日守った街灯のごほうびです。"));
        // With three days this is phase 6. The points above are in by now, so they count for the
        // final place.
        if (phase == 2 * map.Days.Length)
            PayPlace(at);
    }

    void AddSeasonPoints(int points, DateTimeOffset at)
    {
        // Until then, the game has begun with all points of the season.
        if (at < player.Round.PlaysItselfUntil)
            return;
        var round = new LampRound(player, at);
        // The old total is read before the points are added, since a tuple is worked out from left
        // to right.
        var (before, total) = (round.Points, round.Points += points);
        // The lower bound is exclusive, so no total is paid twice: going from 90 to 120 pays for
        // 100 and 120, but not for 90.
        var reached = Tables.MultiPvpTotalPoint.LatestUpTo(row => row.StartSeasonId, player.Round.SeasonId)
            .Where(row => before < row.TotalPoint && row.TotalPoint <= total);
        foreach (var row in reached)
            PostPrize(at, row.Rewards.Select(prize => new Goods(prize.ItemType, prize.ItemId, prize.Quantity)),
                new("For your points in this season's Lamp Round.", "今回の灯りめぐりの、累計点のごほうびです。"));
    }

    void PayPlace(DateTimeOffset at)
    {
        // Troupes with equal points share the better place: two at the top are both first, and the
        // next is third.
        var place = map.PlaceOf(LampMap.OwnSeat);
        var prizes = Tables.MultiPvpWeeklyRewardGroup.LatestUpTo(row => row.StartSeasonId, player.Round.SeasonId)
            .FirstOrDefault(row => row.League == map.League && row.FromRanking <= place && place <= row.ToRanking)?.Rewards ?? [];
        PostPrize(at, prizes.Select(prize => new Goods(prize.ItemType, prize.ItemId, prize.Quantity)),
            new($"Lamp Round: your prize for place {place} this week.", $"灯りめぐり、今週の{place}位のごほうびです。"));
    }

    IEnumerable<Goods> PrizeOf(Lamp lamp, MultiPvpRewardType type) => Tables.MultiPvpSiteRewardDetail
        .AllWith(row => row.SiteRewardGroupId, PrizeGroupOf(lamp, type)).Select(row => new Goods(row.ItemType, row.ItemId, row.Quantity));

    void PostPrize(DateTimeOffset at, IEnumerable<Goods> prizes, Words message)
    {
        // The moment of the event decides whether there is a prize, not the moment of looking.
        // Equal goods are added up, so two lamps with 5 of the same thing make one entry of 10.
        if (at >= player.Round.PlaysItselfUntil)
            Post.Send(player, now, message, prizes.GroupBy(prize => (prize.Type, prize.Id))
                .Select(kind => new Goods(kind.Key.Type, kind.Key.Id, kind.Sum(prize => prize.Quantity))));
    }
}
