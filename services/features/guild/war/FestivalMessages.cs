/*
 * Converts squares, teams, bouts and chat lines into the protobuf messages of the realtime
 * channel, and builds new teams from described units. The public extension methods each produce
 * one message or record, and the private helpers Units, ToDeck, ToLog and SenderType fill the
 * parts that they share. Nothing here changes the festival's state. The first team in a square's
 * line is presented as the one in front, so the order of Hosts and Visitors matters to what the
 * client sees.
 */
using Korvane.Network.Protobufs;
using static MasterData.GvgBattleResultType;
using Timestamp = Google.Protobuf.WellKnownTypes.Timestamp;

namespace Korvane.Services;

/// <summary>The festival's state as the messages that travel.</summary>
static class FestivalMessages
{
    public static Timestamp ToTimestamp(this DateTimeOffset time) => Timestamp.FromDateTimeOffset(time);

    /// <summary>
    /// A new team starts with no wins and with HP and SP at their maximum, which is why the two
    /// maxima are passed twice. Uids and cast are paired by position, so they must be in the same
    /// order; Zip silently drops whatever the longer one has left over.
    /// </summary>
    public static Team ToTeam(this Player owner, int id, int person, int[] uids, UnitPlayerSubUnit[] cast) =>
        new(id, person, owner.Name, owner.Rank, Wins: 0, [.. uids.Zip(cast, (uid, unit) => new TeamUnit(
            uid, unit.character.avatar_id, unit.character.total_battle_point,
            unit.battle_parameter.max_hp, unit.battle_parameter.max_sp, unit.battle_parameter.max_hp, unit.battle_parameter.max_sp))]);

    /// <summary>
    /// The entry counts are teams in line, not single units. CounterattackStartAt stays unset until
    /// the square has changed hands today.
    /// </summary>
    public static GvgSiteInfo ToInfo(this Square square) => new()
    {
        Id = square.Id, IsOwnerFixed = square.IsFixed, CounterattackStartAt = square.CounterAt?.ToTimestamp(),
        AttackGuildId = square.VisitorId, AttackEntriesCount = square.Visitors.Count,
        DefenseGuildId = square.HostId, DefenseEntriesCount = square.Hosts.Count,
    };

    public static GvgResponseGetSiteInfo ToSiteInfo(this Square square)
    {
        // Either line may be empty. The front team is then null, its numbers fall back to 0 and
        // its unit list is empty.
        var (visitors, hosts) = (square.Visitors.FirstOrDefault(), square.Hosts.FirstOrDefault());
        // Decks and battle logs name people only by owner id, so this list must cover everybody in
        // line now and everybody who played in a past bout. Each person appears once, and a team
        // still in line comes before the same person's older bouts.
        var owners =
            square.Teams.Concat(square.Bouts.SelectMany(bout => new[] { bout.Visitors, bout.Hosts })).DistinctBy(team => team.Person);
        return new()
        {
            AttackerGuildId = square.VisitorId, AttackerStackId = visitors?.Id ?? 0, AttackerPlayerName = visitors?.Name ?? "",
            AttackerConsecutiveWins = visitors?.Wins ?? 0, AttackUnits = { Units(visitors) },
            DefenderGuildId = square.HostId, DefenderStackId = hosts?.Id ?? 0, DefenderPlayerName = hosts?.Name ?? "",
            DefenderConsecutiveWins = hosts?.Wins ?? 0, DefenseUnits = { Units(hosts) },
            Owners = { owners.Select(team => new GvgSiteInfoOwner { OwnerId = team.Person, PlayerName = team.Name, Rank = team.Rank }) },
            AttackDeckList = { square.Visitors.Select(ToDeck) },
            DefenseDeckList = { square.Hosts.Select(ToDeck) },
            BattleLogs = { square.Bouts.Select(ToLog) },
        };
    }

    /// <summary>
    /// The count comes from the caller, because a team does not know how many others stand in its
    /// line.
    /// </summary>
    public static GvgNoticeAttackerStack ToAttackerNotice(this Team team, int count) =>
        new() { StackId = team.Id, StackCount = count, PlayerName = team.Name, Rank = team.Rank, StackedUnits = { Units(team) } };

    public static GvgNoticeDefenderStack ToDefenderNotice(this Team team, int count) =>
        new() { StackId = team.Id, StackCount = count, PlayerName = team.Name, Rank = team.Rank, StackedUnits = { Units(team) } };

    /// <summary>Nobody was there to play against.</summary>
    public static GvgNoticeAttack ToWalkover(this Team visitors, GvgBattleResultType result) => new()
    {
        BattleResultType = (int)result, AttackerStackId = visitors.Id, AttackerPlayerName = visitors.Name,
        AttackerConsecutiveWins = visitors.Wins, AttackUnits = { Units(visitors) },
    };

    /// <summary>
    /// The two team arguments supply the wins, HP and SP to show, while the bout holds the teams as
    /// they entered. Passing both lets Units tell who was still standing before the show from who
    /// is standing now. IsAttentional depends on the numeric order of the result enum: it is true
    /// for values below ongoing_attack.
    /// </summary>
    public static GvgNoticeAttack ToNotice(this SquareBout bout, Team visitors, Team hosts) => new()
    {
        BattleResultType = (int)bout.Result, LogId = $"{bout.Id}", IsAttentional = bout.Result < ongoing_attack,
        AttackerStackId = visitors.Id, AttackerPlayerName = visitors.Name,
        AttackerConsecutiveWins = visitors.Wins, AttackUnits = { Units(visitors, bout.Visitors) },
        DefenderStackId = hosts.Id, DefenderPlayerName = hosts.Name,
        DefenderConsecutiveWins = hosts.Wins, DefenseUnits = { Units(hosts, bout.Hosts) },
    };

    public static GvgChatMessage ToMessage(this FestivalChatLine line) => new()
    {
        SenderType = SenderType(line), SenderName = line.Sender,
        SerialNumber = line.SerialNumber, Message = line.Text, StampId = line.StampId,
    };

    public static GvgResponseGetChatMessages ToBacklog(this List<FestivalChatLine> lines)
    {
        // Each name is sent once and messages point to it by its index. Senders A, B, A give the
        // names A and B and the uids 0, 1, 0. Distinct works on the same lines, so IndexOf finds
        // every sender.
        var names = lines.Select(line => line.Sender).Distinct().ToList();
        var messages = lines.Select(line => new Message
        {
            SenderType = SenderType(line), SenderNameUid = names.IndexOf(line.Sender),
            SerialNumber = line.SerialNumber, Message_ = line.Text, StampId = line.StampId,
        });
        return new()
        {
            SenderNames = { names.Select((name, index) => new SenderName { Uid = (uint)index, Name = name }) },
            Messages = { messages },
        };
    }

    static int SenderType(FestivalChatLine line) => (int)(line.Sender == "" ? ChatSenderType.system : ChatSenderType.player);

    /// <summary>
    /// A null team gives no units. The earlier team is matched by position, so it must list the
    /// same units in the same order; FestivalShow keeps that order. Without an earlier team,
    /// BeforeIsAlive follows from the present HP.
    /// </summary>
    static IEnumerable<GvgBattleUnit> Units(Team? team, Team? before = null) => (team?.Units ?? []).Select((unit, at) => new GvgBattleUnit
    {
        AvatarId = unit.AvatarId, TotalBattlePoint = unit.Presence, BeforeIsAlive = (before?.Units[at] ?? unit).Hp > 0,
        Hp = unit.Hp, MaxHp = unit.MaxHp, Sp = unit.Sp, MaxSp = unit.MaxSp,
    });

    static GvgSiteInfoStackDeck ToDeck(Team team) => new()
    {
        StackId = team.Id,
        OwnerId = team.Person,
        Units = { team.Units.Select(unit => new GvgSiteInfoStackDeckUnit { AvatarId = unit.AvatarId, TotalBattlePoint = unit.Presence }) },
    };

    /// <summary>
    /// A bout stores its teams as they entered, so the win it brought is added here: visitors who
    /// came with 2 wins and won are shown with 3. An ongoing result adds nothing to either side.
    /// </summary>
    static GvgSiteInfoBattleLog ToLog(SquareBout bout)
    {
        return new()
        {
            BattleResultType = (int)bout.Result, BattleLogId = $"{bout.Id}",
            AttackerOwnerId = bout.Visitors.Person, AttackerTotalBattlePoint = bout.Visitors.Units.Sum(unit => unit.Presence),
            AttackerConsecutiveWins = bout.Visitors.Wins + (bout.Result == attacker_win ? 1 : 0), AttackUnits = { Faces(bout.Visitors) },
            DefenderOwnerId = bout.Hosts.Person, DefenderTotalBattlePoint = bout.Hosts.Units.Sum(unit => unit.Presence),
            DefenderConsecutiveWins = bout.Hosts.Wins + (bout.Result == defender_win ? 1 : 0), DefenseUnits = { Faces(bout.Hosts) },
        };

        // IsAlive also reads the HP from the bout's own team, so it tells who was standing on
        // entry, not who was left at the end.
        static IEnumerable<GvgSiteInfoBattleLogUnit> Faces(Team team) =>
            team.Units.Select(unit => new GvgSiteInfoBattleLogUnit { AvatarId = unit.AvatarId, IsAlive = unit.Hp > 0 });
    }
}
