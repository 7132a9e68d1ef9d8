/*
 * Plays the moves of the troupes and the shows at the lamps. Move is a troupe's turn: it calls
 * guards back if need be, then guards a bare lamp or sends a team to a neighbouring one. When the
 * first visitors' time is up, Decide sets them against the first guards, Play works out the show,
 * and Light hands the lamp over once no guards are left. All of them change the map directly and
 * draw from dice made of the moment, so the events must be run in order of time.
 */
using Korvane.Common.LiveResult;
using Korvane.Services.Battles;
using static MasterData.MultiPvpProgressStatus;

namespace Korvane.Services;

// The shows at the lamps, and how the townsfolk play.
sealed partial class LampGame
{
    const int TurnLimit = 30;
    /// <summary>
    /// Older lines of the news stay, but lose the recording of their show.
    /// </summary>
    const int RecordingsKept = 24;
    const double ShareOfMovesToGuard = .25;

    void Move(int seat, DateTimeOffset at)
    {
        var (troupe, dice) = (map.Troupes[seat], DiceAt(at, seat));
        // The next turn is set before anything can return early; otherwise this one would come up
        // again without end. The 40 to 100 minutes count hours of play only.
        troupe.NextMoveAt = After(at, TimeSpan.FromSeconds(dice.Next(40 * 60, 100 * 60)));
        // The player's troupe moves by itself only up to PlaysItselfUntil. The comparison is also
        // false for null, which therefore stays null.
        if (seat == LampMap.OwnSeat && !(troupe.NextMoveAt < player.Round.PlaysItselfUntil))
            troupe.NextMoveAt = null;

        // Whoever is short of a team calls guards back, from the least of their lamps first. The player must find one free to go.
        var wanted = seat == LampMap.OwnSeat ? 2 * TeamSize : TeamSize;
        var own = map.Lamps.FindAll(lamp => lamp.Seat == seat);
        // Free is asked again before each lamp, so this stops as soon as enough are back: with 3
        // free and 5 wanted, clearing a team of 3 is enough. Lamps with visitors keep their
        // guards.
        foreach (var lamp in own.Where(lamp => lamp.Visitors is []).OrderBy(lamp => lamp.Level).TakeWhile(_ => Free(seat).Length < wanted))
            lamp.Guards.Clear();
        var free = Free(seat);
        dice.Shuffle(free);

        var bare = own.Where(lamp => lamp is { Level: > 0, Guards: [] }).MaxBy(lamp => lamp.Level);
        // The fewest guards win, blurred by up to 2 points of luck. A lamp with one guard scores 1
        // to 3, and so does one of the Strays with two. Distinct gives a lamp that is reached from
        // two sides just one draw.
        var target = own.SelectMany(map.Beside).Distinct().Where(lamp => lamp.Level > 0 && lamp.Seat != seat && MayVisit(lamp, seat))
            .MinBy(lamp => lamp.Guards.Count + 2 * dice.NextDouble() + (lamp.Seat == LampMap.Strays ? -1 : 0));
        var isGuarding = bare is not null && dice.NextDouble() < ShareOfMovesToGuard;
        if ((isGuarding ? bare : target) is not { } goal || free.Length < goal.Rules.MinimumUnitsRequiredForAction)
            return;
        // Three to five performers, or more than drawn if the lamp demands it. Take gives fewer
        // when fewer are free: 4 free and a 5 drawn make a team of 4.
        int[] ids = [.. free.Take(Math.Max(goal.Rules.MinimumUnitsRequiredForAction, dice.Next(3, TeamSize + 1)))];
        if (isGuarding)
            goal.Guards.Add(new() { Id = ++map.LastId, Seat = seat, MemberIds = ids });
        else
            TrySend(seat, goal, ids, at);
    }

    int[] Free(int seat) => [.. map.Troupes[seat].Members.Keys.Where(id => map.WhereIs(seat, id) == 0)];

    void Decide(Lamp lamp, DateTimeOffset at)
    {
        // Whoever loses leaves the front of their list, so the winner meets the next team at the
        // next decision. Visitors who beat the first of two guards get attack_win, and
        // site_conquered after the second. Without guards the lamp falls without a show, and Wins
        // stays as it was.
        var (visitors, hosts) = (lamp.Visitors[0], lamp.Guards.FirstOrDefault());
        var (isWon, show) = hosts is null
            ? (true, new(visitors.MemberIds, [], 0, new(LampShow.Stands, visitors.MemberIds.Length), visitors.Wins, HostsBegan: false))
            : Play(lamp, visitors, hosts, at);
        if (!isWon)
            lamp.Visitors.RemoveAt(0);
        else if (hosts is not null)
            lamp.Guards.RemoveAt(0);
        var status = !isWon ? defense_win : lamp.Guards is [] ? site_conquered : attack_win;
        // Told before Light changes the lamp's seat, so that HostSeat names those who lost it.
        Tell(new(++map.LastId, at, status) { SiteId = lamp.SiteId, VisitorSeat = visitors.Seat, HostSeat = lamp.Seat, Show = show });
        foreach (var old in map.News.Select(news => news.Show).Where(each => each?.Recording is not null).SkipLast(RecordingsKept))
            old!.Recording = null;
        lamp.BusyUntil = at.AddSeconds(MultiPvpSettingType.next_battle_start_seconds.ToValue());
        if (status == site_conquered)
            Light(lamp, visitors.Seat, at);
    }

    /// <summary>
    /// The side with more performers of the lamp's lights opens. The visitors must win: a show without an end is the hosts'.
    /// </summary>
    (bool IsWon, LampShow Show) Play(Lamp lamp, LampTeam visitors, LampTeam hosts, DateTimeOffset at)
    {
        var hostsBegin = AtHomeIn(lamp, hosts) > AtHomeIn(lamp, visitors);
        var (first, second) = hostsBegin ? (hosts, visitors) : (visitors, hosts);
        // The site is part of the dice, so shows at two lamps in the same moment do not share a
        // seed.
        var log = Fight.Play(CastOf(first, lamp), CastOf(second, lamp), TurnLimit, DiceAt(at, lamp.SiteId).Next());
        // The result is that of the side that opened. If the hosts began, a lose in the log is the
        // visitors' win.
        var isWon = log.BattleResultType == (hostsBegin ? BattleResultType.lose : BattleResultType.win);
        var (activity, decks) = (new UnitActivity(log), new[] { log.attack_unit_deck, log.defense_unit_deck });
        // Standing lists the visitors first, whoever began: with teams of three and two, "+-+--"
        // means that one visitor and both hosts are gone.
        if (hostsBegin)
            Array.Reverse(decks);
        var standing = string.Concat(decks.SelectMany(deck => deck.forward_units)
            .Select(unit => activity.Units[unit.uuid].IsAlive ? LampShow.Stands : LampShow.Gone));
        // Raised only after both casts are made, as Wins lowers the Stamina with which the next
        // show starts.
        var run = ++(isWon ? visitors : hosts).Wins;
        return (isWon,
            new(visitors.MemberIds, hosts.MemberIds, hosts.StrayDeckId, standing, run, hostsBegin) { Recording = Recordings.Pack(log) });
    }

    /// <summary>A tired team comes on stage with less HP.</summary>
    Cast CastOf(LampTeam team, Lamp lamp)
    {
        // The Strays reach the full rank at level 3: for rank 50, level 2 gives 50 * 9 / 10 = 45
        // and level 5 gives 60.
        var cast = team.Seat == LampMap.Strays
            ? Opponents.OfLamp(team.StrayDeckId, Math.Max(1, map.Rank * (7 + lamp.Level) / 10))
            : CastOfTroupe(team);
        // HP shrinks with stamina while SP starts full: 9000 HP at 60 of 100 stamina leave 5400.
        // The product is made as a long, so that it cannot overflow an int.
        return cast with
        {
            Fighters = [.. cast.Fighters.Select(fighter => fighter with
            {
                CarriedOver = ((long)fighter.Stats.max_hp * team.Stamina / MultiPvpSettingType.max_stamina.ToValue(), fighter.Stats.max_sp),
            })],
        };
    }

    Cast CastOfTroupe(LampTeam team)
    {
        var (owner, members) = (Who(team.Seat), map.Troupes[team.Seat].Members);
        var units = team.MemberIds.Select(id => Recordings.Unpack<UnitPlayerSubUnit>(members[id].Strength));
        return new Cast([.. units.Select(unit => Fighter.Of(unit, owner.Id, owner.Name))], owner.Rank)
            .WithChorus(owner.Round.LinkedIds.Select(id => owner.Performer(id).Avatar));
    }

    /// <summary>The winners stay on guard, and so do those who were following them. Whoever has lost the lamp soon tries again.</summary>
    void Light(Lamp lamp, int seat, DateTimeOffset at)
    {
        // Must look at lamp.Seat before it changes below. Only a loss to the player brings the
        // other troupe's next move forward or back to four minutes of play from now.
        if (seat == LampMap.OwnSeat && lamp.Seat != LampMap.Strays && After(at, TimeSpan.FromMinutes(4)) is { } soon)
            map.Troupes[lamp.Seat].NextMoveAt = soon;
        lamp.Seat = seat;
        // Room is checked before each team. Wins goes back to 0, so new guards are rested. Teams
        // of this seat that find no room are removed below and are free again.
        foreach (var team in lamp.Visitors.Where(team => team.Seat == seat).TakeWhile(_ => HasRoom(lamp)))
            lamp.Guards.Add(team with { Wins = 0 });
        lamp.Visitors.RemoveAll(team => team.Seat == seat);
        if (seat != LampMap.OwnSeat)
            return;
        LookAround();
        if (!lamp.WasLitByPlayer)
            PostPrize(at, PrizeOf(lamp, MultiPvpRewardType.first_conquest_site),
                new("For lighting a new lamp.", "新しい街灯を灯したごほうびです。"));
        // Set even when PostPrize keeps silent, so a lamp lit while the game played itself brings
        // no first prize later.
        lamp.WasLitByPlayer = true;
    }
}
