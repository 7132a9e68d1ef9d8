/*
 * Runs a battle group's day as a list of timed actions and plays those that are due. Moments
 * yields the actions, Programme sorts them once, and PlayUntil steps through them with group.Step
 * as the bookmark. That bookmark lives in the BattleGroup, so a new Evening over the same group
 * carries on where the last one stopped. Finish closes the day and Sweep then clears the group for
 * the next. Notices queue up in festival.News.
 */
using Google.Protobuf;
using Korvane.Network.Protobufs;
using static MasterData.GvgServerInternalStatus;

namespace Korvane.Services;

/// <summary>
/// One day of a battle group, as a programme of moments. Each moment has dice of its own, so the day comes out the same whether it is
/// watched or caught up with.
/// </summary>
sealed partial class Evening(Festival festival, BattleGroup group)
{
    static readonly TimeSpan Beat = TimeSpan.FromSeconds(6), DareCooldown = TimeSpan.FromSeconds(30);

    readonly FestivalHours hours = festival.Hours;
    readonly Topics topics = new(group.Id);
    /// <summary>
    /// The moment's own time while PlayUntil runs, the festival's otherwise. Dare counts its
    /// cooldown from it, so a day caught up late gets the same cooldowns.
    /// </summary>
    DateTimeOffset now = festival.Now;
    Random dice = new(0);

    public BattleGroup Group => group;

    /// <summary>When something happens next.</summary>
    public DateTimeOffset DueAt =>
        new[] { group.Step < Programme.Count ? Programme[group.Step].At : hours.NextDay, State.ReplyAt ?? hours.NextDay }.Min();

    public static int DareLimit => CommonSettingType.gvg_declare_war_limit.ToValue();

    FestivalState State => festival.State;
    bool IsOwn => group.GuildOf(State.GuildId) is not null;
    /// <summary>
    /// Step is an index into this list, so it must come out alike for each Evening of the day.
    /// OrderBy is stable: moments at the same time keep the order in which Moments yields them.
    /// </summary>
    List<(DateTimeOffset At, Action Happen)> Programme => field ??= [.. Moments().OrderBy(moment => moment.At)];

    public void PlayUntil(DateTimeOffset end)
    {
        while (group.Step < Programme.Count && Programme[group.Step] is var (at, happen) && at <= end)
        {
            (now, dice) = (at, DiceOf(group.Step++));
            happen();
        }
        now = festival.Now;
    }

    /// <summary>A day that nobody came to see is settled by a toss for each Dare.</summary>
    public void Finish()
    {
        // Step above 0 means that part of the day has been played, so the rest is played too. At 0
        // the toss must come before the Awards, which count by HostId.
        if (group.Step > 0)
        {
            PlayUntil(hours.NextDay);
            return;
        }
        TossForPlaces();
        Award(GvgGainPointDirectionType.head_from);
        Award(GvgGainPointDirectionType.tail_from);
    }

    /// <summary>One for each guild.</summary>
    public void TossForPlaces()
    {
        dice = DiceOf(0);
        foreach (var guild in group.Guilds)
        {
            // An empty square is taken without a toss, a held one when Next(2) gives 0 rather than
            // 1. Guilds go in turn, so a later one chooses from the squares as the earlier ones
            // left them.
            if (ChooseDare(guild) is { } square && (square.HostId == 0 || dice.Next(2) == 0))
                square.HostId = guild.Id;
        }
    }

    /// <summary>Overnight only the colours stay.</summary>
    public void Sweep()
    {
        (group.Step, group.Status) = (0, hours.IsOn ? pre_declare_war : post_conquer);
        group.Guilds.ForEach(guild => (guild.Dares, guild.NextDareAt) = (0, default));
        // Goes through a copy, because setting an entry of the list being enumerated would make
        // the enumeration throw. The new Square drops visitors, teams and bouts.
        foreach (var (index, square) in group.Squares.ToArray().Index())
            group.Squares[index] = new() { Id = square.Id, HostId = square.HostId };
    }

    /// <summary>Next to a place of its own; a guild without any begins with an Alley.</summary>
    public bool CanReach(Contender guild, Square square)
    {
        var (site, held) = (Tables.GvgSite.Row(square.Id), group.Squares.FindAll(own => own.HostId == guild.Id));
        // The square is not the guild's own, so a link with an own end must lead to a neighbour.
        // Without any squares the SiteScale flag decides, and a missing SiteScale counts as no.
        return square.HostId != guild.Id && (held is []
            ? site.SiteScale?.IsDeclarableOurSiteEmpty == true
            : site.SiteLinks.Any(link => held.Exists(own => own.Id == link.Site1Id || own.Id == link.Site2Id)));
    }

    /// <summary>
    /// Checks nothing itself: FestivalDesk.Dare and LetDare see to reach, limit and an empty
    /// VisitorId first.
    /// </summary>
    public void Dare(Contender guild, Square square)
    {
        (square.VisitorId, guild.NextDareAt) = (guild.Id, now + DareCooldown);
        guild.Dares++;
        TellAll(GvgSectionType.notice_success_declare_war, new GvgNoticeSuccessDeclareWar { SiteId = square.Id, GuildId = guild.Id });
        Tell(topics.ServerGuild(guild.Id), GvgSectionType.notice_declarable_war_time,
            new GvgNoticeDeclarableWarTime { NextDeclarableWarAt = guild.NextDareAt.ToTimestamp() });
        Report(square, guild.Id, square.HostId, "dared", "challenged");
    }

    IEnumerable<(DateTimeOffset At, Action Happen)> Moments()
    {
        if (!hours.IsOn)
            yield break;
        yield return (hours.DayStart, Dawn);
        yield return (hours.DaresBegin, () => Enter(declare_war_processing, declare_war));
        foreach (var (index, guild) in group.Guilds.Index())
        {
            // Minutes run past 59 here: guilds 0 to 3 get 20, 60, 100 and 140.
            yield return (hours.At(12, 20 + 40 * index), () => LetDare(guild, isLastCall: false));
            // Last calls run backwards, at minutes 56, 42, 28 and 14, so the player's guild, which
            // BeginWeek draws first, is called last.
            yield return (hours.At(18, 56 - 14 * index), () => LetDare(guild, isLastCall: true));
        }
        yield return (hours.DaresEnd, () => Enter(pre_conquer_processing, pre_conquer, "lineUp"));
        yield return (hours.ShowsBegin, () => Enter(conquer_processing, conquer, "shows"));
        // Stops short of ShowsEnd, so that no beat shares a time with Close.
        for (var at = hours.ShowsBegin + Beat; at < hours.ShowsEnd; at += Beat)
            yield return (at, PlayBeat);
        yield return (hours.Checkpoint, () => Award(GvgGainPointDirectionType.head_from));
        yield return (hours.ShowsEnd, Close);
    }

    /// <summary>
    /// Steps below 1009 keep the seeds of neighbouring groups apart: groups 1 and 2 at step 5
    /// differ by 1009. The product outgrows an int, and unchecked lets it wrap instead of throwing.
    /// </summary>
    Random DiceOf(int step) => new(unchecked((hours.DayStart.GameDate.DayNumber * 31 + group.Id) * 1009 + step));

    void Dawn()
    {
        foreach (var square in group.Squares.Where(square => square.HostId != 0))
            SendTownsfolk(square, asVisitors: false, teams: dice.Next(1, 4));
        if (IsOwn)
            festival.LetMateSay("morning");
    }

    void Enter(GvgServerInternalStatus between, GvgServerInternalStatus status, string? saying = null)
    {
        foreach (var next in new[] { between, status })
            TellAll(GvgSectionType.notice_change_internal_status, new GvgNoticeChangeInternalStatus { InternalStatus = (int)next });
        group.Status = status;
        if (IsOwn && saying is not null)
            festival.LetMateSay(saying);
    }

    // A player who may dare is left both Dares until the last minutes.
    void LetDare(Contender guild, bool isLastCall)
    {
        var isPlayers = guild.Id == State.GuildId && festival.MayDare;
        if ((isPlayers && !isLastCall) || guild.Dares >= DareLimit || festival.PeopleOf(guild.Id) is [])
            return;
        if (ChooseDare(guild) is not { } square)
            return;
        Dare(guild, square);
        SendTownsfolk(square, asVisitors: false, teams: dice.Next(2, 5));
    }

    /// <summary>
    /// Null if nothing is open, so Draw never gets an empty list. The number behind SiteType serves
    /// as the weight.
    /// </summary>
    Square? ChooseDare(Contender guild) => group.Squares.FindAll(square => square.VisitorId == 0 && CanReach(guild, square)) is [_, ..] open
        ? dice.Draw(open, square => (int)Tables.GvgSite.Row(square.Id).SiteType)
        : null;

    void Award(GvgGainPointDirectionType when)
    {
        foreach (var guild in group.Guilds)
        {
            guild.SiteIds = [.. group.Squares.Where(square => square.HostId == guild.Id).Select(square => square.Id)];
            var points = guild.SiteIds.Select(id => Tables.GvgSite.Row(id).SiteType).Sum(size =>
                Tables.GvgSiteTypeGainPointSetting.Where(row => row.SiteType == size && row.Direction == when).Sum(row => row.Point));
            guild.WeekPoints += points;
            // State.Points must have the guild's key already; BeginWeek adds it. SeasonPoints is a
            // copy of the new total.
            guild.SeasonPoints = State.Points[guild.Id] += points;
            var topic = topics.ServerGuild(guild.Id);
            if (when == GvgGainPointDirectionType.head_from)
                Tell(topic, GvgSectionType.notice_preoccupied_point, new GvgNoticePreoccupiedPoint { Point = (uint)points });
            else
                Tell(topic, GvgSectionType.notice_occupied_point, new GvgNoticeOccupiedPoint { Point = (uint)points });
        }
    }

    /// <summary>
    /// The order matters: squares are fixed before Award counts their hosts, and Award fills the
    /// SiteIds that SendEveningPrizes pays for.
    /// </summary>
    void Close()
    {
        Enter(post_conquer_processing, post_conquer, "night");
        foreach (var square in group.Squares.Where(square => square.IsContested))
            Fix(square, "");
        group.Squares.ForEach(SendHome);
        Award(GvgGainPointDirectionType.tail_from);
        festival.SendEveningPrizes(group, dice);
    }

    /// <summary>Puts it into the chat if the player's guild is one of the two.</summary>
    void Report(Square square, int doerId, int otherId, string byUs, string toUs)
    {
        // An empty square has HostId 0, which would match a player without a guild but for the
        // first test.
        if (State.GuildId != 0 && (doerId == State.GuildId || otherId == State.GuildId))
            festival.Announce(doerId == State.GuildId ? byUs : toUs, festival.NameOf(doerId), festival.NameOfSite(square.Id));
    }

    void TellAll(GvgSectionType section, IMessage message) => Tell(topics.ServerLobby, section, message);

    void Tell(string? topic, GvgSectionType section, IMessage message) => festival.News.Add(new(topic, section, message));
}
