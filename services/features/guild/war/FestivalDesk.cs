/*
 * Turns a client's realtime request into a checked change or an answer. Answer hands the request
 * to Dispatch, which parses the payload by section and calls the matching method. A Dare or a
 * line-up is tested with Require and SquareOf before Evening changes anything, and a failed test
 * throws a FestivalRefusal that Answer turns into an error notice. Replies are queued in
 * festival.News.
 */
using Google.Protobuf;
using Korvane.Network.Protobufs;
using Thandry.Services.Realtime;
using static MasterData.GvgErrorCodeType;
using static MasterData.GvgSectionType;
using static MasterData.GvgServerInternalStatus;

namespace Korvane.Services;

/// <summary>Thrown before anything has changed, to answer with a general error.</summary>
sealed class FestivalRefusal(GvgErrorCodeType code) : Exception($"{code}")
{
    public GvgErrorCodeType Code => code;

    public static Notice ToNotice(GvgErrorCodeType code, GvgSectionType request) =>
        new(null, response_general_error, new GvgResponseGeneralError { ErrorCode = (int)code, RetrySectionType = (int)request });
}

/// <summary>Checks and answers one realtime request.</summary>
sealed class FestivalDesk(Festival festival, Evening evening, Admission admission)
{
    const int LongestLine = 30;

    BattleGroup Group => evening.Group;
    Player Player => festival.Player;
    /// <summary>
    /// Empty for a watcher, so neither Info nor the backlog shows them a guild's chat.
    /// </summary>
    List<FestivalChatLine> Chat => Own is null ? [] : festival.State.Chat;

    /// <summary>None for somebody who only watches.</summary>
    Contender? Own =>
        Player.GuildId == admission.GuildId && Player.GuildId == festival.State.GuildId ? Group.GuildOf(Player.GuildId) : null;

    /// <summary>
    /// A refusal is answered with its code and the section that was asked for. A payload that
    /// cannot be parsed is logged and gets no answer.
    /// </summary>
    public void Answer(RealtimeMessage request)
    {
        var section = (GvgSectionType)request.SectionType;
        try
        {
            Dispatch(section, request.Payload, Topics.IdIn(request.Topic));
        }
        catch (FestivalRefusal refusal)
        {
            festival.News.Add(FestivalRefusal.ToNotice(refusal.Code, section));
        }
        catch (InvalidProtocolBufferException)
        {
            Log.Warning($"The festival cannot read a {section} of {request.Payload.Length} bytes.");
        }
    }

    static void Require(bool isSo, GvgErrorCodeType otherwise)
    {
        if (!isSo)
            throw new FestivalRefusal(otherwise);
    }

    /// <summary>
    /// siteId comes from the request's topic; a Dare reads its site from the payload instead.
    /// </summary>
    void Dispatch(GvgSectionType section, byte[] payload, int siteId)
    {
        switch (section)
        {
            case request_get_info:
                Require(GvgRequestGetInfo.Parser.ParseFrom(payload).PlayerId == Player.Id, unauthorized);
                Reply(null, response_get_info, Info());
                break;
            case request_declare_war:
                Dare(SquareOf(GvgRequestDeclareWar.Parser.ParseFrom(payload).SiteId, failure_declare_war));
                break;
            case request_attacker_stack:
                LineUp(siteId, asVisitors: true, [.. GvgRequestAttackerStack.Parser.ParseFrom(payload).UnitUids]);
                break;
            case request_defender_stack:
                LineUp(siteId, asVisitors: false, [.. GvgRequestDefenderStack.Parser.ParseFrom(payload).UnitUids]);
                break;

            // These two name no site. On the site's own topic they cannot reach a client that has moved on to another.
            case request_get_site_info:
                Reply(siteId, response_get_site_info, SquareOf(siteId, unauthorized).ToSiteInfo());
                break;
            case request_battle_log:
                Reply(siteId, response_battle_log, Replay(siteId, GvgRequestBattleLog.Parser.ParseFrom(payload).LogId));
                break;
            case request_get_site_overview:
                Reply(null, response_get_site_overview,
                    new GvgResponseGetSiteOverview { SiteInfo = SquareOf(siteId, unauthorized).ToInfo() });
                break;
            case request_get_chat_messages:
                // Lines after this serial number are sent: with 7, the client gets those from 8
                // on.
                var known = GvgRequestGetChatMessages.Parser.ParseFrom(payload).CurrentSerialNumber;
                Reply(null, response_get_chat_messages, Chat.Where(line => line.SerialNumber > known).ToList().ToBacklog());
                break;
            case post_guild_chat:
                Post(GvgPostGuildChat.Parser.ParseFrom(payload));
                break;
            default:
                Log.Warning($"The festival takes no {section}.");
                break;
        }
    }

    void Reply(int? siteId, GvgSectionType section, IMessage message) =>
        festival.News.Add(new(siteId is { } id ? new Topics(Group.Id).ServerSite(id) : null, section, message));

    /// <summary>
    /// An id that matches no square ends the request with the caller's code.
    /// </summary>
    Square SquareOf(int siteId, GvgErrorCodeType otherwise) =>
        Group.Squares.Find(square => square.Id == siteId) ?? throw new FestivalRefusal(otherwise);

    /// <summary>
    /// A performer without an entry counts as 0 used and has the whole limit left.
    /// </summary>
    int EntriesLeft(int uid) => Evening.EntryLimit - festival.State.Entries.GetValueOrDefault(uid);

    /// <summary>
    /// 0 means that the performer is in no line of this group.
    /// </summary>
    int SiteOf(int uid) =>
        Group.Squares.Find(square => square.Teams.Any(team => team.IsOwn && team.Units.Any(unit => unit.Uid == uid)))?.Id ?? 0;

    GvgResponseGetInfo Info()
    {
        var units =
            from performer in Own is null ? [] : Player.Troupe
            let card = Player.Describe(performer).character
            select new GvgPlayerInfoUnitInfo
            {
                Uid = performer.Id, SubUnitId = card.unit_id, AvatarId = card.avatar_id, TotalBattlePoint = card.total_battle_point,
                UseableCount = EntriesLeft(performer.Id), EntrySiteId = SiteOf(performer.Id),
            };
        // In the Dare count the subtraction comes before ??: with a limit of 2 and 1 Dare used it
        // is 1, and for a watcher it is null, hence 0.
        return new()
        {
            InternalStatus = (int)Group.Status,
            WarDeclarableCount = Evening.DareLimit - Own?.Dares ?? 0,
            NextDeclarableWarAt = Own?.NextDareAt.ToTimestamp(),
            SiteInfos = { Group.Squares.Select(square => square.ToInfo()) },
            PlayerInfo = new() { MemberRoleType = (int)festival.Role, UnitInfos = { units } },
            LastMessage = Chat.LastOrDefault()?.ToMessage(),
        };
    }

    /// <summary>
    /// The first test to fail picks the code that the client sees. Evening.Dare repeats none of
    /// them, so all must stand before it.
    /// </summary>
    void Dare(Square square)
    {
        var guild = Own ?? throw new FestivalRefusal(unauthorized);
        Require(festival.MayDare, failure_declare_war);
        Require(Group.Status == declare_war, outside_the_declare_war_period);
        Require(guild.Dares < Evening.DareLimit, insufficient_number_declare_war);
        Require(guild.NextDareAt <= festival.Now, declare_war_is_during_cooldown);
        Require(square.VisitorId == 0, already_declare_war);
        Require(evening.CanReach(guild, square), failure_declare_war);
        evening.Dare(guild, square);
    }

    void LineUp(int siteId, bool asVisitors, int[] uids)
    {
        var failure = asVisitors ? failure_attacker_stack : failure_defender_stack;
        var (guild, square) = (Own ?? throw new FestivalRefusal(unauthorized), SquareOf(siteId, failure));
        var size = Evening.TeamSizeAt(square);
        // Visitors must belong to the guild that dared, hosts to the one that holds the square.
        Require(!square.IsFixed && guild.Id == (asVisitors ? square.VisitorId : square.HostId), invalid_unit_stack_type);
        // Visitors may line up during the shows, hosts also beforehand. The comparison leans on
        // the order of the enum's numbers.
        Require(asVisitors ? Group.Status == conquer : Group.Status <= conquer, prepared_state);
        // At CounterAt itself visitors may go again.
        Require(!(asVisitors && festival.Now < square.CounterAt), counterattack_wait_time);
        Require(uids.Length >= size.MinimumUnitsRequiredForAction && uids.Length <= size.MaximumUnitsRequiredForAction, failure);
        // Distinct catches a performer named twice: 5, 5, 7 leaves 2 of 3.
        Require(uids.Distinct().Count() == uids.Length && uids.All(uid => Player.Troupe.Exists(own => own.Id == uid)), failure);
        // Lines at all squares of the group count, so a performer stands in one place at a time.
        Require(uids.All(uid => SiteOf(uid) == 0), already_unit_stacked);
        Require(uids.All(uid => EntriesLeft(uid) > 0), unit_stack_limit_over);
        // With 29 teams in line one more is let in, with 30 none.
        Require((asVisitors ? square.Visitors : square.Hosts).Count < LongestLine, stack_limit_over);
        evening.LineUp(square, asVisitors, [.. uids.Select(uid => Player.Describe(Player.Performer(uid)))], uids);
    }

    /// <summary>
    /// The show is played again from the bout's two sides and its seed. The id is compared as text,
    /// so a logId that is no number just finds nothing.
    /// </summary>
    GvgResponseBattleLog Replay(int siteId, string logId) =>
        SquareOf(siteId, battle_log_not_exists).Bouts.Find(bout => $"{bout.Id}" == logId) is { } kept
            ? new FestivalShow(festival, kept.Visitors, kept.Hosts, kept.Seed).Log.ToReplay()
            : throw new FestivalRefusal(battle_log_not_exists);

    void Post(GvgPostGuildChat post)
    {
        // A stamp goes without text, whatever the message says.
        var text = post.StampId == 0 ? post.Message.Trim() : "";
        // Text is measured after trimming; a stamp must be one that the player owns.
        var isSound = post.StampId == 0
            ? text.Length > 0 && text.Length <= Tables.ChatSettings.First(row => row.ChatType == ChatType.gvg).WordLimit
            : Player.Quantity(ItemType.stamp, post.StampId) > 0;
        // A line that fails these tests is dropped without an error notice.
        if (Own is not null && isSound)
            festival.Say(text, post.StampId);
    }
}
