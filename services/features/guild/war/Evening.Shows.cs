/*
 * Runs the contest for a square, where a line of visiting teams meets a line of hosts and the two
 * first teams play each other. LineUp brings the player's team and SendTownsfolk draws others,
 * both through Join. PlayBeat goes over the contested squares, plays at most one show on each and
 * may send more townsfolk. When a square is taken, Light swaps the sides and either opens a
 * counter after a wait or lets Fix close it. Notices are built from the state as it is at that
 * moment, so changes and notices must keep their order.
 */
using Korvane.Network.Protobufs;
using static MasterData.GvgBattleResultType;

namespace Korvane.Services;

// The lines at a square, and the shows between their first teams.
sealed partial class Evening
{
    /// <summary>
    /// The line length holds back townsfolk alone; LineUp does not look at it.
    /// </summary>
    const int LongestTownLine = 8, PointsAShow = 1, PointsAWin = 2;
    const double VisitorChance = .42, HostChance = .3;

    static readonly TimeSpan CounterWait = TimeSpan.FromSeconds(90);

    public static int EntryLimit => CommonSettingType.gvg_unit_entry_limit.ToValue();

    public static GvgSiteTypeRequiredUnitSettingData TeamSizeAt(Square square) =>
        Tables.GvgSiteTypeRequiredUnitSetting.First(row => row.SiteType == Tables.GvgSite.Row(square.Id).SiteType);

    /// <summary>
    /// Takes the cast as given, without checking the entry limit or the team size. The entries are
    /// counted before TellWhereItStands, which reads them to tell how many uses are left and would
    /// throw on a performer not yet counted.
    /// </summary>
    public void LineUp(Square square, bool asVisitors, UnitPlayerSubUnit[] cast, int[] uids)
    {
        var team = festival.Player.ToTeam(++group.LastId, person: 0, uids, cast);
        (State.Casts[team.Id], State.PlayedFor) = (cast, State.GuildId);
        Array.ForEach(uids, uid => State.Entries[uid] = State.Entries.GetValueOrDefault(uid) + 1);
        TellWhereItStands(team, square.Id);
        Join(square, asVisitors, team);
    }

    /// <summary>Lights a place for a guild without a show.</summary>
    public void HandOver(Square square, Contender guild)
    {
        // Both lines go home first, so Light has no teams to move over. The guild is then entered
        // as the visitor, because Light makes the visitor the new host.
        SendHome(square);
        (square.VisitorId, square.IsFixed) = (guild.Id, false);
        // A guild without townsfolk to name falls back to the player's name.
        var lighter = festival.PeopleOf(guild.Id).FirstOrDefault()?.Name.In(festival.Player.Language);
        Light(square, TakingOf(square), lighter ?? festival.Player.Name);
    }

    /// <summary>The former hosts may play back once, if there is time for it.</summary>
    GvgBattleResultType TakingOf(Square square) =>
        square is { HostId: not 0, CounterAt: null } && now >= hours.ShowsBegin && now + CounterWait < hours.ShowsEnd
            ? attacker_win_secured_counterattack
            : attacker_win_secured_fixed;

    void SendTownsfolk(Square square, bool asVisitors, int teams)
    {
        var people = festival.PeopleOf(asVisitors ? square.VisitorId : square.HostId);
        var size = TeamSizeAt(square);
        // The number of teams is an upper limit: sending stops early at a full line, and a guild
        // without people sends none.
        for (; teams > 0 && people.Length > 0 && (asVisitors ? square.Visitors : square.Hosts).Count < LongestTownLine; teams--)
        {
            var person = dice.Pick(people);
            var mate = person.AsPlayer(festival.Player, festival.Now);
            var troupe = mate.Troupe.ToArray();
            dice.Shuffle(troupe);
            // Cutting a shuffled troupe gives a random cast. With a minimum of 3 and a maximum of
            // 5 it has 3, 4 or 5 performers, and the troupe must hold at least that many.
            troupe = troupe[..dice.Next(size.MinimumUnitsRequiredForAction, size.MaximumUnitsRequiredForAction + 1)];
            var uids = Array.ConvertAll(troupe, performer => performer.Id);
            Join(square, asVisitors, mate.ToTeam(++group.LastId, person.Number, uids, Array.ConvertAll(troupe, mate.Describe)));
        }
    }

    void Join(Square square, bool asVisitors, Team team)
    {
        var (line, topic) = (asVisitors ? square.Visitors : square.Hosts, topics.ServerSite(square.Id));
        // Added before the notice, so the count that is sent includes the new team.
        line.Add(team);
        if (asVisitors)
            Tell(topic, GvgSectionType.notice_attacker_stack, team.ToAttackerNotice(line.Count));
        else
            Tell(topic, GvgSectionType.notice_defender_stack, team.ToDefenderNotice(line.Count));
        TellCounts(square);
    }

    void PlayBeat()
    {
        foreach (var square in group.Squares.Where(square => square.IsContested))
        {
            // A comparison with null is false, so a square without CounterAt counts as open.
            // Written as now >= CounterAt, it would count as closed.
            var isOpen = !(now < square.CounterAt);
            if (isOpen && square.Visitors is [var visitors, ..])
                PlayShow(square, visitors);
            // Both conditions are asked again because the show above may have lit the square and
            // set a new CounterAt. Until that time hosts may still be sent, but no townsfolk as
            // visitors.
            if (square.IsContested && !(now < square.CounterAt) && dice.NextDouble() < VisitorChance)
                SendTownsfolk(square, asVisitors: true, teams: 1);
            if (square.IsContested && dice.NextDouble() < HostChance)
                SendTownsfolk(square, asVisitors: false, teams: 1);
        }
    }

    void PlayShow(Square square, Team visitors)
    {
        // Worked out once, before Light changes the host and CounterAt on which it depends. The
        // same value is compared again at the end.
        var taking = TakingOf(square);
        // With no hosts the visitors take the square without a show: no bout is kept, no points
        // are given, and their line becomes the hosts' line in Light.
        if (square.Hosts is not [var hosts, ..])
        {
            Tell(topics.ServerSite(square.Id), GvgSectionType.notice_attack, visitors.ToWalkover(taking));
            Light(square, taking, visitors.Name);
            return;
        }
        var seed = dice.Next();
        var show = new FestivalShow(festival, visitors, hosts, seed);
        // A win takes the square only against the last host team. With two hosts in line it stays
        // a plain attacker_win, and the next host is met at a later beat.
        var result = show.Result == attacker_win && square.Hosts is [_] ? taking : show.Result;
        var bout = new SquareBout(++group.LastId, seed, result, visitors, hosts);
        square.Bouts.Add(bout);
        Tell(topics.ServerSite(square.Id), GvgSectionType.notice_attack, bout.ToNotice(show.Visitors, show.Hosts));
        // The lines must be updated before Light, which turns the visitors' line into the hosts'
        // line, with what the show has left of the first team.
        MoveUp(square.Visitors, show.Visitors);
        MoveUp(square.Hosts, show.Hosts);
        TellCounts(square);
        if (bout.Result == taking)
            Light(square, taking, visitors.Name);
    }

    /// <summary>The first team stays with what the show has left it, or goes home.</summary>
    void MoveUp(List<Team> line, Team after)
    {
        // Compared before line[0] is replaced, as the old team holds the wins from before the
        // show. A win gives 2 points in place of the 1 for a show, not on top of it.
        if (after.IsOwn)
            State.OwnPoints += after.Wins > line[0].Wins ? PointsAWin : PointsAShow;
        line[0] = after;
        if (after.Hp > 0)
            return;
        line.RemoveAt(0);
        TellWhereItStands(after, siteId: 0);
    }

    void Light(Square square, GvgBattleResultType result, string lighter)
    {
        // Reported before the swap, while VisitorId is still the taker and HostId the loser.
        Report(square, square.VisitorId, square.HostId, "lit", "lost");
        (square.HostId, square.VisitorId) = (square.VisitorId, square.HostId);
        (square.Hosts, square.Visitors) = (square.Visitors, []);
        TellCounts(square);
        if (result == attacker_win_secured_fixed)
        {
            Fix(square, lighter);
            return;
        }
        // This also marks the counter as used: while it is set, TakingOf answers with the fixed
        // result, so the next taking is final.
        square.CounterAt = now + CounterWait;
        TellAll(GvgSectionType.notice_owner_change, new GvgNoticeOwnerChange
        {
            SiteId = square.Id, DefenseGuildId = square.HostId, AttackGuildId = square.VisitorId,
            CounterattackStartAt = square.CounterAt?.ToTimestamp(), AttackerPlayerName = lighter,
        });
    }

    void Fix(Square square, string lighter)
    {
        // Light has already swapped the sides when it calls this, so HostId below is the guild
        // that keeps the square.
        square.IsFixed = true;
        SendHome(square);
        TellAll(GvgSectionType.notice_owner_confirmation, new GvgNoticeOwnerConfirmation
        {
            SiteId = square.Id, DefenseGuildId = square.HostId, AttackGuildId = square.VisitorId, AttackerPlayerName = lighter,
        });
    }

    void SendHome(Square square)
    {
        // The teams are told before the lines are emptied, since afterwards there would be none to
        // go through.
        foreach (var team in square.Teams)
            TellWhereItStands(team, siteId: 0);
        (square.Hosts, square.Visitors) = ([], []);
        TellCounts(square);
    }

    void TellCounts(Square square) => TellAll(GvgSectionType.update_site_units,
        new GvgUpdateSiteUnits { SiteId = square.Id, AttackerStack = square.Visitors.Count, DefenderStack = square.Hosts.Count });

    void TellWhereItStands(Team team, int siteId)
    {
        if (!team.IsOwn)
            return;
        // Going home gives no entry back: with a limit of 3, a performer entered once has 2 left
        // whether still in line or not. A siteId of 0 means that the team stands at no square.
        var units = team.Units.Select(unit => new Unit { Uid = unit.Uid, UseableCount = EntryLimit - State.Entries[unit.Uid] });
        Tell(null, GvgSectionType.update_player_units, new GvgUpdatePlayerUnits { EntrySiteId = siteId, Units = { units } });
    }
}
