/*
 * Draws a map of lamps and runs it as a chain of timed events. Draw seats the player and their
 * peers and gives the other lamps to the Strays. From then on CatchUp keeps asking Next for the
 * earliest bell, show or move and carries it out until the next one lies after now. Send, Guard
 * and CallBack are the player's own actions; they judge the map as it stands, so CatchUp has to
 * run first. All state is in the LampMap, which each step changes in place.
 */
using Korvane.Services.Battles;
using MultiPvpUtility = Korvane.Town.MultiPvp.MultiPvpUtility;

namespace Korvane.Services;

/// <summary>
/// The rules of the map. Everything happens at a moment that follows from what is saved, with dice made of that moment, so it makes no
/// difference how often somebody looks.
/// </summary>
sealed partial class LampGame(Player player, LampMap map, DateTimeOffset now)
{
    public const int TeamSize = 5;

    const int NewsKept = 120;

    static readonly List<Sheet.Line> Secrets = Sheets.Read("Lamps");

    public LampMap Map => map;

    /// <summary>Null once all is over.</summary>
    public DateTimeOffset? NextEventAt => Next()?.At;

    public static LampMap Draw(Player player, long groupId, MultiPvpLeagueType league, int mapId, DateTimeOffset[] days, DateTimeOffset now)
    {
        var map = new LampMap { GroupId = groupId, League = league, Rank = player.Rank, Days = days };
        // Seeded with the group, and shared by the choice of peers and by Seat, so the order of
        // the draws decides who comes and when they first move.
        var (game, dice) = (new LampGame(player, map, now), new Random((int)groupId));
        // Nearness in rank, blurred by up to 4: somebody 3 ranks away who draws .1 scores 3.4 and
        // comes before an equal who draws .9 and scores 3.6.
        var peers =
            Townsfolk.People.OrderBy(person => Math.Abs(person.Rank - map.Rank) + 4 * dice.NextDouble()).Select(person => person.Number);
        // The index is the seat. The player stands first, which makes them seat 0, as
        // LampMap.OwnSeat demands.
        int[] numbers = [Contest.Own, .. peers];
        foreach (var site in Tables.MultiPvpSite.AllWith(site => site.MapId, mapId))
        {
            if (site.StartPosition)
            {
                // The count is the seat that the next line fills, so the house has to be added
                // before the troupe. Its Level stays 0.
                map.Lamps.Add(new() { SiteId = site.Id, Seat = map.Troupes.Count });
                game.Seat(numbers[map.Troupes.Count], dice);
                continue;
            }
            var secret = Secrets.First(line => line.Whole("SiteId") == site.Id);
            map.Lamps.Add(new()
            {
                SiteId = site.Id,
                Level = secret.Whole("Level"),
                Seat = LampMap.Strays,
                Guards = [.. secret.Ids("Strays").Select(deck =>
                    new LampTeam { Id = ++map.LastId, Seat = LampMap.Strays, StrayDeckId = deck })],
            });
        }
        // Only now, since Beside fails on a link to a lamp that is not on the map yet.
        game.LookAround();
        return map;
    }

    /// <summary>
    /// Townsfolk are numbered from 1, so number 1 is at index 0. The Strays have no troupe and must
    /// not be asked for.
    /// </summary>
    public Player Who(int seat) =>
        map.Troupes[seat].Number is var number and not Contest.Own ? Townsfolk.People[number - 1].AsPlayer(player, now) : player;

    public LampGame CatchUp()
    {
        // Next is worked out anew each time, because an event can bring others: a move sends a
        // team whose show may also be due before now. The loop ends because each event uses up its
        // own cause, be it a bell, a team or a move.
        while (Next() is { } next && next.At <= now)
            next.Happen();
        return this;
    }

    public void Send(int siteId, long[] performerIds)
    {
        var (lamp, ids) = (OpenLamp(siteId), Array.ConvertAll(performerIds, id => (int)id));
        if (lamp.Seat == LampMap.OwnSeat)
            throw new Refusal("Korvane.MultiPvp.TargetOwnedSiteError");
        // TrySend takes the starting point from a neighbouring lamp of the same seat and would
        // fail without one.
        if (map.Beside(lamp).All(other => other.Seat != LampMap.OwnSeat))
            throw new Refusal("Korvane.MultiPvp.NotLinkedSiteError");
        if (!MayVisit(lamp, LampMap.OwnSeat))
            throw new Refusal(ErrorCodes.NoRoom, "No more teams can go there.");
        SpendOil(lamp, performerIds);
        if (!TrySend(LampMap.OwnSeat, lamp, ids, now))
            throw new Refusal("Korvane.MultiPvp.TimeOverArrivalScheduleAtError");
    }

    /// <summary>
    /// Guards need no walk: they stand at the lamp at once. Room is checked first, so that a
    /// refusal costs no oil.
    /// </summary>
    public void Guard(int siteId, long[] performerIds)
    {
        var lamp = OwnLamp(siteId);
        if (!HasRoom(lamp))
            throw new Refusal(ErrorCodes.NoRoom, "No more teams can stand there.");
        SpendOil(lamp, performerIds);
        lamp.Guards.Add(new() { Id = ++map.LastId, Seat = LampMap.OwnSeat, MemberIds = Array.ConvertAll(performerIds, id => (int)id) });
    }

    public LampTeam CallBack(int siteId, long teamId)
    {
        var lamp = OwnLamp(siteId);
        var team = lamp.Guards.Find(team => team.Id == teamId);
        // Visitors who are still walking do not hold the guards back; those who have arrived do,
        // and so does the pause after a show.
        if (team is null || now < lamp.BusyUntil || lamp.Visitors.Any(visitors => visitors.ArrivesAt <= now))
            throw new Refusal("Korvane.MultiPvp.DefenseDeckInBattleError");
        lamp.Guards.Remove(team);
        return team;
    }

    /// <summary>
    /// A game day begins at the change of day, so that clock is taken off first to reach midnight.
    /// If days changed at 4:00, a phase at 12:30 would be day - 4:00 + 12:30.
    /// </summary>
    static DateTimeOffset At(DateTimeOffset day, MultiPvpTimeSettingType time) => day - GameDay.ChangeDayClock + time.ToTimeOfDay();

    static bool HasRoom(Lamp lamp) => lamp.Guards.Count < MultiPvpSettingType.max_defense_deck_count_per_site.ToValue();

    /// <summary>
    /// Counts this seat's teams only, whether they are walking or waiting, so other troupes cannot
    /// fill up the player's share.
    /// </summary>
    static bool MayVisit(Lamp lamp, int seat) =>
        lamp.Visitors.Count(team => team.Seat == seat) < MultiPvpSettingType.max_site_entry_count_per_site.ToValue();

    void Seat(int number, Random dice)
    {
        var troupe = new LampTroupe { Number = number };
        // Added before Who is asked, since Who finds the owner through the seat.
        map.Troupes.Add(troupe);
        var owner = Who(map.Troupes.Count - 1);
        foreach (var performer in number == Contest.Own ? player.Round.DeckIds.Select(player.Performer) : owner.Troupe)
        {
            var record = owner.Describe(performer);
            var unit = record.character;
            troupe.Members[performer.Id] = new(
                unit.avatar_id, unit.talent_type, unit.total_battle_point, unit.token_id != 0, unit.is_lite_awakened)
            {
                Oil = MultiPvpSettingType.max_unit_useable_count.ToValue(),
                Strength = Recordings.Pack(record),
            };
        }
        // The player's troupe gets a first move only if the game still plays itself when the first
        // day begins. The others always get one, 20 to 899 seconds after the start of play.
        if (number != Contest.Own || player.Round.PlaysItselfUntil > map.Days[0])
            troupe.NextMoveAt = At(map.Days[0], MultiPvpTimeSettingType.game_start_phase_time).AddSeconds(dice.Next(20, 900));
    }

    (DateTimeOffset At, Action Happen)? Next()
    {
        // One bell is enough, as they come in order of time. MinBy keeps the first of equals, so
        // the order of adding settles ties: a bell before a show, a show before a move.
        List<(DateTimeOffset At, Action Happen)> coming = [.. Bells().Skip(map.BellsRung).Take(1)];
        foreach (var lamp in map.Lamps)
        {
            if (lamp.DecidedAt is { } at)
                coming.Add((at, () => Decide(lamp, at)));
        }
        foreach (var (seat, troupe) in map.Troupes.Index())
        {
            if (troupe.NextMoveAt is { } at)
                coming.Add((at, () => Move(seat, at)));
        }
        return coming is [] ? null : coming.MinBy(each => each.At);
    }

    /// <summary>So long after a moment, counting only the hours of play; null if the last day ends before.</summary>
    DateTimeOffset? After(DateTimeOffset moment, TimeSpan span)
    {
        // What does not fit into one day is carried into the next. With play from 10 to 20, two
        // hours from 19:00 use up one hour today and end at 11:00 tomorrow. The end is exclusive:
        // one hour from 19:00 gives 10:00 tomorrow.
        foreach (var day in map.Days)
        {
            var (start, end) =
                (At(day, MultiPvpTimeSettingType.game_start_phase_time), At(day, MultiPvpTimeSettingType.game_end_phase_time));
            if (moment >= end)
                continue;
            moment = moment > start ? moment : start;
            if (moment + span < end)
                return moment + span;
            span -= end - moment;
        }
        return null;
    }

    /// <summary>
    /// A span of zero comes back unchanged only within the hours of play. Before them it moves to
    /// the next start, and after the last day it is null, so both differ from now.
    /// </summary>
    Lamp OpenLamp(int siteId) => After(now, TimeSpan.Zero) != now ? throw new Refusal("Korvane.MultiPvp.UnavailableTimeError")
        : map.Lamp(siteId) is { Level: > 0 } lamp ? lamp
        : throw Refusal.Impossible("A house is not played for.");

    Lamp OwnLamp(int siteId) =>
        OpenLamp(siteId) is { Seat: LampMap.OwnSeat } lamp ? lamp : throw new Refusal("Korvane.MultiPvp.NotOwnedSiteError");

    void SpendOil(Lamp lamp, long[] ids)
    {
        if (ids.Length > TeamSize || ids.Length < Math.Max(1, lamp.Rules.MinimumUnitsRequiredForAction))
            throw Refusal.Impossible("So many cannot be a team there.");
        // A performer given twice is found once, so the ids 7 and 7 give one match for two and are
        // refused below, like unknown ones. Oil is taken only when the whole team is ready.
        var ready = map.Own.Members.Where(member =>
            ids.Contains(member.Key) && member.Value.Oil > 0 && map.WhereIs(LampMap.OwnSeat, member.Key) == 0)
            .ToList();
        if (ready.Count != ids.Length)
            throw Refusal.Outdated("Somebody is on the way already, or out of oil.");
        ready.ForEach(member => member.Value.Oil--);
    }

    /// <summary>
    /// Decides who opens a show and also how long a team walks. The Strays have no members to look
    /// up, hence 0.
    /// </summary>
    int AtHomeIn(Lamp lamp, LampTeam team) => team.Seat == LampMap.Strays ? 0 : team.MemberIds
        .Count(id => lamp.Site.IsElementBonus(Tables.SubUnitAvatar.Row(map.Troupes[team.Seat].Members[id].AvatarId).ElementType));

    bool TrySend(int seat, Lamp lamp, int[] ids, DateTimeOffset at)
    {
        var team = new LampTeam
        {
            Id = ++map.LastId,
            Seat = seat,
            MemberIds = ids,
            LeftAt = at,
            FromSiteId = map.Beside(lamp).First(from => from.Seat == seat).SiteId,
        };
        // Walking time counts hours of play only. If the last day ends first, nothing is added to
        // the lamp and the team stays free.
        if (After(at, TimeSpan.FromSeconds(Math.Max(0, MultiPvpUtility.GetArrivalSeconds(AtHomeIn(lamp, team))))) is not { } arrival)
            return false;
        // Keeps Visitors in order of arrival, as Decide takes the first. With arrivals at 10:00
        // and 12:00, a team due at 11:00 goes to index 1, and one due at 12:00 goes behind both.
        lamp.Visitors.Insert(lamp.Visitors.Count(other => other.ArrivesAt <= arrival), team with { ArrivesAt = arrival });
        Tell(new(++map.LastId, at, MultiPvpProgressStatus.site_entry) { SiteId = lamp.SiteId, VisitorSeat = seat, HostSeat = lamp.Seat });
        return true;
    }

    void LookAround()
    {
        // Level is fixed, so a lamp once seen stays seen, even after the player loses the one
        // beside it.
        foreach (var lamp in map.Lamps.Where(lamp => lamp.Seat == LampMap.OwnSeat).SelectMany(map.Beside))
            lamp.IsSeen = lamp.Level > 0;
    }

    void Tell(LampNews news)
    {
        map.News.Add(news);
        if (map.News.Count > NewsKept)
            map.News.RemoveAt(0);
    }

    /// <summary>
    /// The same moment and salt give the same dice whenever the event is made up for. The salt, a
    /// seat or a site, keeps events of one second apart: second 1000 gives 31002 for salt 2 and
    /// 31003 for salt 3.
    /// </summary>
    static Random DiceAt(DateTimeOffset moment, int salt) => new((int)(moment.ToUnixTimeSeconds() * 31 + salt));
}
