/*
 * Answers the requests to list, create, join, check, change, leave and start rooms of events other
 * than the raid boss. Each handler makes a new Lobby for the call, lets it do the work, and shapes
 * the outcome into the response of its route, so no state is kept here between calls. Requests
 * that name a raid go through Together first, while those that name a room pass its id on with key
 * 0. Create, Join and QuickJoin end in Show, and Start and Follow end in the Answer of the fight
 * that the Lobby hands back.
 */
namespace Korvane.Services;

/// <summary>The routes of the rooms that go by their id alone. The guild's event has twins of most.</summary>
static class RoomHandlers
{
    public static GameEventRoomListResponse List(GameEventRoomListRequest request, Call call) =>
        new() { rooms = Listed(call, Together(call, request.raid_type, request.raid_id), request.quest_id) };

    public static GameEventGuildEventRoomListResponse List(GameEventGuildEventRoomListRequest request, Call call) =>
        new() { rooms = Listed(call, Together(call, request.raid_type, request.raid_id), request.quest_id) };

    public static GameEventRoomCreateResponse Create(GameEventRoomCreateRequest request, Call call) => Show(
        call, new Lobby(call).Create(Together(call, request.raid_type, request.raid_id), request.quest_id, request.condition),
        new GameEventRoomCreateResponse());

    public static GameEventGuildEventCreateResponse Create(GameEventGuildEventCreateRequest request, Call call) => Show(
        call, new Lobby(call).Create(Together(call, request.raid_type, request.raid_id), request.quest_id, request.condition),
        new GameEventGuildEventCreateResponse());

    /// <summary>
    /// Key 0 is what TownRooms gives a room of any type but raid_boss, whose rooms carry 1000 plus
    /// the host's number.
    /// </summary>
    public static GameEventRoomJoinResponse Join(GameEventRoomJoinRequest request, Call call) =>
        Show(call, new Lobby(call).Join(request.room_id, key: 0, request.password), new GameEventRoomJoinResponse());

    public static GameEventGuildEventJoinResponse Join(GameEventGuildEventJoinRequest request, Call call) =>
        Show(call, new Lobby(call).Join(request.room_id, key: 0, request.password), new GameEventGuildEventJoinResponse());

    public static GameEventRoomQuickJoinResponse QuickJoin(GameEventRoomQuickJoinRequest request, Call call) => Show(
        call, new Lobby(call).QuickJoin(Together(call, request.raid_type, request.raid_id), request.quest_id),
        new GameEventRoomQuickJoinResponse());

    public static GameEventGuildEventQuickJoinResponse QuickJoin(GameEventGuildEventQuickJoinRequest request, Call call) => Show(
        call, new Lobby(call).QuickJoin(Together(call, request.raid_type, request.raid_id), request.quest_id),
        new GameEventGuildEventQuickJoinResponse());

    /// <summary>
    /// The caller sends back the stamp it last saw, and the Lobby tests it against the room's own.
    /// Plain equality is enough, because Room.Change moves the stamp on by at least one tick even
    /// when two changes fall on the same moment.
    /// </summary>
    public static GameEventRoomCheckStatusResponse Check(GameEventRoomCheckStatusRequest request, Call call)
    {
        var (status, room) = new Lobby(call).Check(request.room_id, key: 0, room => room.Stamp == request.last_updated_at);
        // Only the status "changed" carries a described room, so the Lobby has to return one with
        // that status. With any other status the room may be null, and then raid_id and raid_type
        // are 0.
        return new()
        {
            status = (int)status,
            room = status == RaidCheckStatus.changed ? Describe(call, room!) : new(),
            raid_id = room?.RaidId ?? 0,
            raid_type = (int)(room?.Type ?? 0),
            raid_mode = (int)RaidMode.multi,
        };
    }

    public static GameEventRoomChangeConditionResponse Change(GameEventRoomChangeConditionRequest request, Call call) =>
        new() { new_condition = new Lobby(call).ChangeCondition(request.room_id, key: 0, request.condition) };

    public static GameEventRoomDismissResponse Dismiss(GameEventRoomDismissRequest request, Call call)
    {
        new Lobby(call).Dismiss(request.room_id, key: 0, request.target_player_id);
        return new();
    }

    public static GameEventRoomLeaveResponse Leave(GameEventRoomLeaveRequest request, Call call)
    {
        new Lobby(call).Leave(request.room_id, key: 0);
        return new();
    }

    /// <summary>
    /// The response is built before Answer runs, so CountWinTogether has already seen the fight by
    /// the time Answer gets the record.
    /// </summary>
    public static GameEventRoomStartResponse Start(GameEventRoomStartRequest request, Call call)
    {
        var fight = new Lobby(call).Start(request.room_id, key: 0);
        return fight.Answer(new GameEventRoomStartResponse
        {
            character_rank_unit_conditions = Friendship.CountWinTogether(call.Player, fight),
            my_overall_ranking = fight.OverallRanking,
            my_best_character_ranking = fight.BestCharacterRanking,
            present_chance = fight.PresentChance,
        });
    }

    /// <summary>
    /// Follow is for a member whose host has started: the fight comes from FollowHost instead of
    /// Start, and the status is always "started", as a fight was handed back.
    /// </summary>
    public static GameEventRoomMemberBattleResponse Follow(GameEventRoomMemberBattleRequest request, Call call)
    {
        var fight = new Lobby(call).FollowHost(request.room_id, key: 0);
        return fight.Answer(new GameEventRoomMemberBattleResponse
        {
            character_rank_unit_conditions = Friendship.CountWinTogether(call.Player, fight),
            status = (int)RaidCheckStatus.started,
            my_overall_ranking = fight.OverallRanking,
            my_best_character_ranking = fight.BestCharacterRanking,
        });
    }

    /// <summary>
    /// The guild's event reports the fight by rates and points instead of rankings. hp_max_rate is
    /// a percentage that grows by 100 with each lap, so 2 laps give 200.
    /// </summary>
    public static GameEventGuildEventStartResponse Start(GameEventGuildEventStartRequest request, Call call)
    {
        var fight = new Lobby(call).Start(request.room_id, key: 0);
        return fight.Answer(new GameEventGuildEventStartResponse
        {
            damage_rate = fight.DamageRate, hp_max_rate = 100 * fight.Laps, event_point = AllHands.PointsOf(fight),
        });
    }

    public static GameEventGuildEventMemberBattleResponse Follow(GameEventGuildEventMemberBattleRequest request, Call call)
    {
        var fight = new Lobby(call).FollowHost(request.room_id, key: 0);
        return fight.Answer(new GameEventGuildEventMemberBattleResponse
        {
            status = (int)RaidCheckStatus.started,
            damage_rate = fight.DamageRate, hp_max_rate = 100 * fight.Laps, event_point = AllHands.PointsOf(fight),
        });
    }

    /// <summary>
    /// Turns the raid that a request names into an opened engagement for several players. A raid
    /// boss is refused before any Lobby is made, since its rooms need a key that these requests
    /// don't carry.
    /// </summary>
    static Engagement Together(Call call, int type, int id) => (RaidType)type == RaidType.raid_boss
        ? throw Refusal.Impossible("The rooms of a raid boss have routes of their own.")
        : Engagement.Of(call, (RaidType)type, id, RaidMode.multi).Open();

    static GameEventRoom[] Listed(Call call, Engagement engagement, int questId) =>
        [.. new Lobby(call).List(engagement, questId).Select(room => Describe(call, room))];

    /// <summary>
    /// The id is narrowed from long to int. The ids that TownRooms builds fit: the highest slot
    /// gives (99,999 + 1) * 10,000, and a quest id below 10,000 keeps the sum under 1,000,010,000.
    /// Whoever raises Slots or QuestIds there must keep it within an int.
    /// </summary>
    static GameEventRoom Describe(Call call, Room room) => new()
    {
        room_id = (int)room.Id,
        last_updated_at = room.Stamp,
        condition = Lobby.ConditionOf(room),
        members = new Lobby(call).MembersOf(room),
    };

    /// <summary>
    /// Fills the fields that the responses of create, join and quick join inherit from one base, in
    /// the object passed in, and returns that same object.
    /// </summary>
    static TResponse Show<TRequest, TResponse>(Call call, Room room, GameEventRoomResponse<TRequest, TResponse> response)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        (response.room_id, response.last_updated_at) = ((int)room.Id, room.Stamp);
        (response.condition, response.members) = (Lobby.ConditionOf(room), new Lobby(call).MembersOf(room));
        // The compiler knows no conversion from the generic base to TResponse, hence the step
        // through object. It holds only while the object passed in is itself a TResponse; anything
        // else throws here.
        return (TResponse)(object)response;
    }
}
