/*
 * Keeps the player's standing in a weekly contest against townsfolk. Time is made up for when
 * somebody looks: CatchUp walks through the hours that have passed, lets a townsperson visit in
 * each hour of the evening term, pays the evening's and the week's places and refills the tries.
 * Challenge is the player's own show. Both kinds of show end in Settle, which books points for
 * both sides in Record.Week. CatchUp has to come before anything that reads the week, the place or
 * the tries, as those are only as fresh as its last run.
 */
using Korvane.Services.Battles;

namespace Korvane.Services;

/// <summary>A week of evenings, in which every show brings points.</summary>
sealed class TwilightCup(Player player, DateTimeOffset now)
    : Contest(player, now, player.Cup, GameMode.pvp_ex_attack, GameMode.pvp_ex_defense)
{
    const int TriesARefill = 5;
    const int HoursToSecondRefill = 2;

    public override List<int> Order => Record.Week.Order(Now);

    public bool IsEntered => Player.HasUnlocked(PlayerRankBonusType.unlock_pvp_ex);
    public bool IsInTerm => TermOf(Now).Opens <= Now && Now < TermOf(Now).Closes;
    /// <summary>
    /// IndexOf gives -1 for a player who is not in last week's order, so their place is 0, not 1.
    /// </summary>
    public int PlaceLastWeek => Record.LastWeek.Order(Now).IndexOf(Own) + 1;

    public PvpExChallenge Tries => new()
    {
        is_entry = IsEntered,
        remaining_challenge_count = Record.Tries,
        recovered_challenge_count = Player.Today.CupTriesBought,
        next_challenge_count_reset_at = Record.NextRefillAt.ToISOString(),
    };

    /// <summary>What last week's place adds to the hat, as a share.</summary>
    public float EarnBonusRate => Tables.PvpExRankingEarnBonus.InForce(row => row.StartPvpExScheduleId, Now.AddDays(-7))
        .FirstOrDefault(row => row.FromRanking <= PlaceLastWeek && (row.ToRanking == 0 || PlaceLastWeek <= row.ToRanking))
        ?.BonusPercentage / 100 ?? 0;

    /// <summary>In percent: what the best favourite of the week in the Visiting Cast adds to a win.</summary>
    public int PointBonus => (int)Player.LineupFor(GameMode.pvp_ex_attack).Places.Where(id => id != 0).Select(Player.Performer)
        .SelectMany(performer => Tables.PvpExUnitBonusPoint.Where(row =>
            row.Rarity == performer.Avatar.Rarity && IsFavourite(performer.UnitId, row.StartWeekNum, row.EndWeekNum, Now)))
        .Select(row => row.BonusPercentage).DefaultIfEmpty().Max();

    CupRecord Record => Player.Cup;

    DateTimeOffset NextRefill
    {
        get
        {
            var opens = TermOf(Now).Opens;
            // Strictly later than Now, so a refill cannot name its own moment as the next. If the
            // term opened at 18, the answer would be 18 at 17:00, 20 at 18:00 and tomorrow's 18 at
            // 21:00.
            return new[] { opens, opens.AddHours(HoursToSecondRefill), opens.AddDays(1) }.First(moment => moment > Now);
        }
    }

    /// <summary>The term that opens on that game day.</summary>
    public static (DateTimeOffset Opens, DateTimeOffset Closes) TermOf(DateTimeOffset day)
    {
        var (start, end) = (CommonSettingType.pvp_ex_term_start_hour.ToValue(), CommonSettingType.pvp_ex_term_end_hour.ToValue());
        var opens = day.DayStart - GameDay.ChangeDayClock + TimeSpan.FromHours(start);
        // A term may run past midnight: from 20 to 2 it lasts 2 + 24 - 20 = 6 hours. Equal hours
        // make a whole day.
        return (opens, opens.AddHours(end > start ? end - start : end + 24 - start));
    }

    /// <summary>For a player who has a game behind them: they did about as well as others of their rank.</summary>
    public void Backdate()
    {
        // First the weeks must be the right ones for Now, as the points go into whatever weeks the
        // record holds.
        CatchUp();
        var peer = Townsfolk.People.MinBy(person => Math.Abs(person.Rank - Player.Rank))!.Number;
        foreach (var week in new[] { Record.LastWeek, Record.Week })
            week.Add(Own, week.PointsOf(peer, Now) + 1);
    }

    /// <summary>
    /// Each hour turns the week first, then receives a visitor, then pays, so the last visit still
    /// counts for the evening's place. The opening hour itself brings nobody and the closing hour
    /// does: a term from 18 to 22 has visits at 19, 20, 21 and 22, and pays at 22.
    /// </summary>
    public TwilightCup CatchUp()
    {
        foreach (var hour in TakeHoursPassed())
        {
            TurnWeek(hour);
            var (opens, closes) = TermOf(hour);
            if (Record.Week.HasPlayed && opens < hour && hour <= closes)
                Receive(hour);
            if (Record.Week.HasPlayed && hour == closes)
                PayPlace(Tables.PvpExDailyReward.InForce(row => row.StartPvpExScheduleId, hour), hour, "evening", "その日");
        }
        // Perhaps no hour has passed, and yet the week must fit Now before anybody reads it.
        TurnWeek(Now);
        // Happens once, at the first call after the cup is unlocked; a SyncedAt that is set
        // already stays.
        if (Record.CaughtUpTo == default && IsEntered)
            (Record.CaughtUpTo, Record.SyncedAt) = (Now, Record.SyncedAt ?? JustNow);
        // However many refills were missed, they fill up to five only once. Whoever has more keeps
        // it: 2 become 5, but 7 stay 7.
        if (Now >= Record.NextRefillAt)
            (Record.Tries, Record.NextRefillAt) = (Math.Max(Record.Tries, TriesARefill), NextRefill);
        return this;
    }

    public Bout Challenge(int rivalNumber, Ledger ledger, Random dice)
    {
        if (Record.Tries < 1)
            throw new Refusal(ErrorCodes.UsedUp, "No shows are left.");
        Record.Tries--;
        var bout = Play(rivalNumber, isAway: true, Now, dice);
        // The run is counted before its bonus is looked up, so this win is part of it.
        // LastOrDefault needs the rows in rising order of WinCount; below the first row there is
        // no bonus.
        Record.Week.Run = bout.IsWin ? Record.Week.Run + 1 : 0;
        var runBonus = Tables.PvpExComboBonus.LastOrDefault(row => row.WinCount <= Record.Week.Run)?.Point ?? 0;
        // The percentage applies to the sum, and the fraction is dropped: 100 points, a run bonus
        // of 25 and 15 percent give 125 * 115 / 100 = 143. A lost show brings its plain points
        // only.
        if (bout.IsWin)
            Settle(bout, (Points(PvpExBattleResultType.attack_win) + runBonus) * (100 + PointBonus) / 100,
                PvpExBattleResultType.defense_lose);
        else
            Settle(bout, Points(PvpExBattleResultType.attack_lose), PvpExBattleResultType.defense_win);
        PayForShow(ledger, bout.IsWin);
        return bout;
    }

    /// <summary>
    /// Favourites are judged at the moment handed in, not at Now, so a show that is made up for
    /// later can have the bonuses of its own week. Without a matching row the rate is 1 and the
    /// fighter stays as they are.
    /// </summary>
    protected override Cast CastOf(Player owner, GameMode mode, DateTimeOffset at)
    {
        var cast = owner.CastFor(mode);
        return cast with { Fighters = [.. cast.Fighters.Select(Enter)] };

        Fighter Enter(Fighter fighter)
        {
            fighter.Card.owner_id = $"{owner.Id}#{owner.WorldId}";
            return Stronger(fighter, Rate(UnitParameterType.max_hp), Rate(UnitParameterType.attack));

            double Rate(UnitParameterType type) => Tables.PvpExUnitBonusParameter.FirstOrDefault(row =>
                row.TargetParameter == type && IsFavourite(fighter.Card.unit_id, row.StartWeekNum, row.EndWeekNum, at))?.Bonus ?? 1;
        }
    }

    static Fighter Stronger(Fighter fighter, double life, double attack)
    {
        // A copy, since raising the values in place would change the stats that the fighter passed
        // in still holds.
        var stats = RecordCopy.Deep(fighter.Stats);
        stats.max_hp = (int)(stats.max_hp * life);
        (stats.min_attack, stats.max_attack) = ((int)(stats.min_attack * attack), (int)(stats.max_attack * attack));
        return fighter with { Stats = stats };
    }

    /// <summary>
    /// Weeks count from 1 and the end is exclusive: weeks 2 to 3 run from day 7 after StartAt until
    /// just before day 21.
    /// </summary>
    static bool IsFavourite(int unitId, int firstWeek, int lastWeek, DateTimeOffset at) => Tables.PvpExBonusSubUnit.Any(row =>
        row.SubUnitId == unitId && row.StartAt.AddDays(7 * (firstWeek - 1)) <= at && at < row.StartAt.AddDays(7 * lastWeek));

    static int Points(PvpExBattleResultType type) => Tables.PvpExBattleResultPoint.First(row => row.BattleResultType == type).Point;

    void TurnWeek(DateTimeOffset at)
    {
        var start = at.WeekStart;
        if (start == Record.Week.StartsAt)
            return;
        // PayPlace reads Record.Week, so the old week is paid before it is replaced, and by its
        // order at its own end.
        if (Record.Week is { HasPlayed: true, EndsAt: var end })
            PayPlace(Tables.PvpExWeeklyReward.InForce(row => row.StartPvpExScheduleId, end), end, "week", "その週");
        // Only a week that ended just where the new one starts can be last week. After a longer
        // gap an empty one takes its place.
        Record.LastWeek = Record.Week.EndsAt == start ? Record.Week : new() { StartsAt = start.AddDays(-7) };
        Record.Week = new() { StartsAt = start };
    }

    /// <summary>
    /// The visitor is one of the eight nearest in rank, and the show is dated 0 to 49 minutes
    /// before the hour. The draws are visitor, minutes, show; another order would change what the
    /// same dice bring.
    /// </summary>
    void Receive(DateTimeOffset hour)
    {
        var dice = DiceAt(hour);
        var visitor = dice.Pick(Townsfolk.People.OrderBy(person => Math.Abs(person.Rank - Player.Rank)).Take(8).ToArray());
        var bout = Play(visitor.Number, isAway: false, hour.AddMinutes(-dice.Next(50)), dice);
        if (bout.IsWin)
            Settle(bout, Points(PvpExBattleResultType.defense_win), PvpExBattleResultType.attack_lose);
        else
            Settle(bout, Points(PvpExBattleResultType.defense_lose), PvpExBattleResultType.attack_win);
    }

    void Settle(Bout bout, int points, PvpExBattleResultType forRival)
    {
        // Both places are taken at the bout's own moment, so that only the points of this show lie
        // between them. Index 6 before and 4 after are 2 places gained; the number is negative if
        // the rival's points push the player down.
        var (week, before) = (Record.Week, Record.Week.Order(bout.At).IndexOf(Own));
        week.Add(Own, points);
        week.Add(bout.RivalNumber, Points(forRival));
        (bout.PointsGained, bout.PlacesGained) = (points, before < 0 ? 0 : before - week.Order(bout.At).IndexOf(Own));
    }

    void PayPlace(IEnumerable<IPvpRewardGroup> groups, DateTimeOffset at, string english, string japanese)
    {
        var place = Record.Week.Order(at).IndexOf(Own) + 1;
        PostPrize(groups, place,
            new($"Twilight Cup: your prize for place {place} of the {english}.", $"夕なぎ杯、{japanese}の{place}位のごほうびです。"));
    }
}
