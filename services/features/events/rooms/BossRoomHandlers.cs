/*
 * Translates the raid boss's room requests into calls on Lobby and its rooms into this kind's
 * response types. Routes that start from a boss go through Boss, which opens the engagement and
 * looks up the quest, while the others find the room by id and key. Describe and Show fill the
 * same room data into a nested object or into the response itself. Start and Follow end in a
 * fight, which OfBoss checks and DeepSeaGuest.Answer puts into the response.
 */
namespace Korvane.Services;

/// <summary>The routes of a raid boss's rooms, which go by id and key and can be advertised in the chat.</summary>
static class BossRoomHandlers
{
    /// <summary>
    /// The rooms on offer all play the boss's QuestId, so the client need not name a quest.
    /// </summary>
    public static GameEventRaidBossRoomListResponse List(GameEventRaidBossRoomListRequest request, Call call)
    {
        var (boss, questId) = Boss(call, request.raid_boss_id);
        return new() { rooms = [.. new Lobby(call).List(boss, questId).Select(room => Describe(call, room))] };
    }

    /// <summary>A room that is no more has the id 0.</summary>
    public static GameEventRaidBossRoomGetResponse Get(GameEventRaidBossRoomGetRequest request, Call call) =>
        TownRooms.Find(call, request.room_id) is { Type: RaidType.raid_boss } room && room.Key == request.room_key
            ? new() { room = Describe(call, room) }
            : new();

    /// <summary>
    /// Lobby seats the player as host and returns the room, whose id and key the client needs for
    /// the calls that follow.
    /// </summary>
    public static GameEventRaidBossRoomCreateResponse Create(GameEventRaidBossRoomCreateRequest request, Call call)
    {
        var (boss, questId) = Boss(call, request.raid_boss_id);
        return Show(call, new Lobby(call).Create(boss, questId, request.condition), new GameEventRaidBossRoomCreateResponse());
    }

    /// <summary>
    /// No boss id is needed, as the room knows its own type and raid.
    /// </summary>
    public static GameEventRaidBossRoomJoinResponse Join(GameEventRaidBossRoomJoinRequest request, Call call) =>
        Show(call, new Lobby(call).Join(request.room_id, request.room_key, request.password), new GameEventRaidBossRoomJoinResponse());

    /// <summary>
    /// Lobby chooses the room, so the response is how the client learns which id and key it now
    /// belongs to.
    /// </summary>
    public static GameEventRaidBossRoomQuickJoinResponse QuickJoin(GameEventRaidBossRoomQuickJoinRequest request, Call call)
    {
        var (boss, questId) = Boss(call, request.raid_boss_id);
        return Show(call, new Lobby(call).QuickJoin(boss, questId), new GameEventRaidBossRoomQuickJoinResponse());
    }

    /// <summary>
    /// The client sends the version it last saw. An equal one yields no_change, and the room is
    /// described only for the status changed. In that case Lobby always returns a room, which is
    /// why the null-forgiving operator holds.
    /// </summary>
    public static GameEventRaidBossRoomCheckStatusResponse Check(GameEventRaidBossRoomCheckStatusRequest request, Call call)
    {
        var (status, room) = new Lobby(call).Check(request.room_id, request.room_key, room => room.Version == request.version);
        return new() { status = (int)status, room = status == RaidCheckStatus.changed ? Describe(call, room!) : new() };
    }

    /// <summary>
    /// Answers with the condition as the room now has it, in which the password appears just as a
    /// flag.
    /// </summary>
    public static GameEventRaidBossRoomChangeConditionResponse Change(GameEventRaidBossRoomChangeConditionRequest request, Call call) =>
        new() { new_condition = new Lobby(call).ChangeCondition(request.room_id, request.room_key, request.condition) };

    /// <summary>
    /// Gives no sign whether anybody was dismissed; the client sees the seats at its next check.
    /// </summary>
    public static GameEventRaidBossRoomDismissResponse Dismiss(GameEventRaidBossRoomDismissRequest request, Call call)
    {
        new Lobby(call).Dismiss(request.room_id, request.room_key, request.target_player_id);
        return new();
    }

    /// <summary>
    /// Lobby refuses if the room has ended meanwhile, so an ordinary response means that the player
    /// is out.
    /// </summary>
    public static GameEventRaidBossRoomLeaveResponse Leave(GameEventRaidBossRoomLeaveRequest request, Call call)
    {
        new Lobby(call).Leave(request.room_id, request.room_key);
        return new();
    }

    /// <summary>
    /// The host's own way into the fight; guests come in by Follow.
    /// </summary>
    public static GameEventRaidBossRoomStartResponse Start(GameEventRaidBossRoomStartRequest request, Call call) =>
        DeepSeaGuest.Answer(OfBoss(new Lobby(call).Start(request.room_id, request.room_key)), new GameEventRaidBossRoomStartResponse());

    /// <summary>
    /// Guests ask for the fight once the host has begun. The status can be fixed as started,
    /// because FollowHost throws in every other state.
    /// </summary>
    public static GameEventRaidBossRoomMemberBattleResponse Follow(GameEventRaidBossRoomMemberBattleRequest request, Call call)
    {
        var fight = OfBoss(new Lobby(call).FollowHost(request.room_id, request.room_key));
        return DeepSeaGuest.Answer(
            fight, new GameEventRaidBossRoomMemberBattleResponse { status = (int)RaidCheckStatus.started, is_relieved = fight.IsRelief });
    }

    /// <summary>
    /// The text is measured after trimming, and a chat type without a settings row has no limit.
    /// Guild channels are refused.
    /// </summary>
    public static ChatInviteGameEventRoomResponse Invite(ChatInviteGameEventRoomRequest request, Call call)
    {
        var (type, text) = ((ChatType)request.chat_type, request.message.Trim());
        if (type is ChatType.guild or ChatType.guild_fixed
            || text.Length > Tables.ChatSettings.FirstWith(row => row.ChatType, type)?.WordLimit)
            throw Refusal.Impossible("The invitation is too long, or in the wrong place.");
        // Advertise is evaluated before Invite is called, so a room that may not be advertised
        // posts nothing. On success it also hastens the next knock at the room's door.
        new ChatChannel(type, call).Invite(text, new Lobby(call).Advertise(request.room_id, request.room_key));
        return new()
        {
            chat_type = request.chat_type,
            messages =
                [.. ChatHandlers.Heard(type, call).Where(message => message.serial_number > request.current_serial_number).Take(100)],
        };
    }

    /// <summary>
    /// Open comes first in the tuple, so whatever it throws stops the request before the boss's row
    /// is read.
    /// </summary>
    static (Engagement Boss, int QuestId) Boss(Call call, int id) =>
        (Engagement.Of(call, RaidType.raid_boss, id).Open(), Tables.RaidBoss.Row(id).QuestId);

    /// <summary>
    /// Lobby serves rooms of several kinds by id and key alone, so the kind is checked on the fight
    /// that comes back.
    /// </summary>
    static EventFight OfBoss(EventFight fight) =>
        fight.Engagement.Type == RaidType.raid_boss ? fight : throw Refusal.Impossible("That is no raid boss's room.");

    /// <summary>
    /// The version goes along so that the client can send it back to Check.
    /// </summary>
    static GameEventRaidBossRoom Describe(Call call, Room room) => new()
    {
        room_id = room.Id,
        room_key = room.Key,
        version = room.Version,
        condition = Lobby.ConditionOf(room),
        members = new Lobby(call).MembersOf(room),
    };

    /// <summary>
    /// Writes to the base that the create, join and quick join responses share. The cast through
    /// object is needed because C# has no direct one from that base to TResponse.
    /// </summary>
    static TResponse Show<TRequest, TResponse>(Call call, Room room, GameEventRaidBossRoomResponse<TRequest, TResponse> response)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        (response.room_id, response.room_key, response.version) = (room.Id, room.Key, room.Version);
        (response.condition, response.members) = (Lobby.ConditionOf(room), new Lobby(call).MembersOf(room));
        return (TResponse)(object)response;
    }
}
