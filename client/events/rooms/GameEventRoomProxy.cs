/*
 * Sends the room requests of an event and picks the request class by raid type: raid boss, guild
 * event, or the general route for the rest. Each public call hands its request to Ask, which sends
 * it from the owner component with one shared error path. Results come back only through the
 * callbacks, as the returned task is dropped. Raid boss requests name the event by its id alone
 * and a room by id and key; the other routes also need type, mode and quest to list, create or
 * quick-join, but only the room id afterwards.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The room requests on the routes of one kind, so that the screens need not know the kind.</summary>
public sealed class GameEventRoomProxy(Component owner, GameEventViewProperties gameEvent, int questId = 0)
{
    /// <summary>Hears of every failure.</summary>
    public GameEventErrorHandler Errors { get; init; } = new();

    /// <summary>
    /// Goes to Send beside the error handler. The room contexts use it to take up polling again, or
    /// to close the view when a member's battle can't be fetched.
    /// </summary>
    public Action? OnGivenUp { get; init; }

    int Id => gameEvent.RaidId;
    int Type => (int)gameEvent.RaidType;
    int Mode => (int)gameEvent.RaidMode;

    /// <summary>
    /// The quest id matters only off the raid boss route. A proxy made just to act on an existing
    /// room can leave it at 0, as the room contexts do.
    /// </summary>
    public void RoomList(Action<IGameEventRoomListResponse> show) => _ = gameEvent.RaidType switch
    {
        RaidType.raid_boss => Ask(new GameEventRaidBossRoomListRequest { raid_boss_id = Id }, list =>
        {
            // The entity's count is brought up to date before the list is shown, so that what show
            // reads from it already matches this answer. An empty list passes 0.
            EntityRepository.Get<GameEventEntity>().RaidBossEvents.Get(Id).UpdateHasRecruitingFromRoomCount(list.rooms.Length);
            show(list);
        }),
        RaidType.guild_event =>
            Ask(new GameEventGuildEventRoomListRequest { raid_id = Id, raid_type = Type, raid_mode = Mode, quest_id = questId }, show),
        _ => Ask(new GameEventRoomListRequest { raid_id = Id, raid_type = Type, raid_mode = Mode, quest_id = questId }, show),
    };

    /// <summary>Opens the sheet of conditions, whose answer brings the room; or uses the last ones, if the player has said so.</summary>
    public void AskAndCreate(Action<IGameEventRoom, string> enter)
    {
        // Built from the stored settings, and used only when the sheet is skipped. The password is
        // then handed to enter along with the room, so the caller needn't read the settings again.
        // On the other path enter isn't called from here.
        var condition = GameEventBattlePlaySettings.CreateRoomEditCondition(gameEvent.RaidType);
        if (GameEventBattlePlaySettings.IsSkipRoomCondition)
            Create(condition, room => enter(room, condition.required_password));
        else
            ViewDirector.Current.Push(
                "TownGameEventCorpsConditions", new GameEventCorpsConditionsProperties { RaidQuestId = questId }.For(gameEvent));
    }

    /// <summary>
    /// The condition goes out as given, whether it comes from the stored settings or from another
    /// caller. The new room reaches enter only on success; a failure goes through OnError.
    /// </summary>
    public void Create(GameEventRoomEditCondition condition, Action<IGameEventRoom> enter) => _ = gameEvent.RaidType switch
    {
        RaidType.raid_boss => Ask(new GameEventRaidBossRoomCreateRequest { raid_boss_id = Id, condition = condition }, enter),
        RaidType.guild_event => Ask(
            new GameEventGuildEventCreateRequest
            {
                raid_id = Id, raid_type = Type, raid_mode = Mode, quest_id = questId, condition = condition,
            },
            enter),
        _ => Ask(
            new GameEventRoomCreateRequest { raid_id = Id, raid_type = Type, raid_mode = Mode, quest_id = questId, condition = condition },
            enter),
    };

    public void QuickJoin(Action<IGameEventRoom> enter) => _ = gameEvent.RaidType switch
    {
        RaidType.raid_boss => Ask(new GameEventRaidBossRoomQuickJoinRequest { raid_boss_id = Id }, enter),
        RaidType.guild_event =>
            Ask(new GameEventGuildEventQuickJoinRequest { raid_id = Id, raid_type = Type, raid_mode = Mode, quest_id = questId }, enter),
        _ => Ask(new GameEventRoomQuickJoinRequest { raid_id = Id, raid_type = Type, raid_mode = Mode, quest_id = questId }, enter),
    };

    /// <summary>
    /// The room key is sent for raid bosses only. The other two routes take the id as an int, hence
    /// the casts here and in the methods below.
    /// </summary>
    public void Join(IGameEventRoom room, string password, Action<IGameEventRoom> enter) => _ = gameEvent.RaidType switch
    {
        RaidType.raid_boss =>
            Ask(new GameEventRaidBossRoomJoinRequest { room_id = room.RoomId, room_key = room.Key(), password = password }, enter),
        RaidType.guild_event => Ask(new GameEventGuildEventJoinRequest { room_id = (int)room.RoomId, password = password }, enter),
        _ => Ask(new GameEventRoomJoinRequest { room_id = (int)room.RoomId, password = password }, enter),
    };

    /// <summary>
    /// Guild events have no request of their own for this, nor for Dismiss and Leave: they share
    /// the general one. A switch with three cases, as in Join, is needed only where the guild route
    /// differs.
    /// </summary>
    public void ChangeCondition(
        long id, int key, GameEventRoomEditCondition condition, Action<IGameEventRoomChangeConditionResponse> done) =>
        _ = gameEvent.RaidType == RaidType.raid_boss
            ? Ask(new GameEventRaidBossRoomChangeConditionRequest { room_id = id, room_key = key, condition = condition }, done)
            : Ask(new GameEventRoomChangeConditionRequest { room_id = (int)id, condition = condition }, done);

    /// <summary>
    /// A member is named by player id and world id together, on both routes. The content of the
    /// answer is dropped, so done only learns that the request went through.
    /// </summary>
    public void Dismiss(IGameEventRoom room, IGameEventRoomMember member, Action done) => _ = gameEvent.RaidType == RaidType.raid_boss
        ? Ask(
            new GameEventRaidBossRoomDismissRequest
            {
                room_id = room.RoomId, room_key = room.Key(), target_player_id = member.PlayerId, target_world_id = member.WorldId,
            },
            _ => done())
        : Ask(
            new GameEventRoomDismissRequest
            {
                room_id = (int)room.RoomId, target_player_id = member.PlayerId, target_world_id = member.WorldId,
            },
            _ => done());

    public void Leave(IGameEventRoom room, Action done) => _ = gameEvent.RaidType == RaidType.raid_boss
        ? Ask(new GameEventRaidBossRoomLeaveRequest { room_id = room.RoomId, room_key = room.Key() }, _ => done())
        : Ask(new GameEventRoomLeaveRequest { room_id = (int)room.RoomId }, _ => done());

    /// <summary>
    /// Only the raid boss answer passes through Booked; the other kinds go straight to show.
    /// </summary>
    public void Start(IGameEventRoom room, Action<IGameEventBattleResponse> show) => _ = gameEvent.RaidType switch
    {
        RaidType.raid_boss => Ask(new GameEventRaidBossRoomStartRequest { room_id = room.RoomId, room_key = room.Key() }, Booked(show)),
        RaidType.guild_event => Ask(new GameEventGuildEventStartRequest { room_id = (int)room.RoomId }, show),
        _ => Ask(new GameEventRoomStartRequest { room_id = (int)room.RoomId }, show),
    };

    /// <summary>Fetches a member's own result of the battle that the owner has started.</summary>
    public void StartAsMember(IGameEventRoom room, Action<IGameEventBattleResponse> show) => _ = gameEvent.RaidType switch
    {
        RaidType.raid_boss =>
            Ask(new GameEventRaidBossRoomMemberBattleRequest { room_id = room.RoomId, room_key = room.Key() }, Booked(show)),
        RaidType.guild_event => Ask(new GameEventGuildEventMemberBattleRequest { room_id = (int)room.RoomId }, show),
        _ => Ask(new GameEventRoomMemberBattleRequest { room_id = (int)room.RoomId }, show),
    };

    /// <summary>
    /// Wraps show for both raid boss battle requests, the owner's and the member's, so that neither
    /// can show a battle without booking it.
    /// </summary>
    Action<IGameEventRaidBossBattleResponse> Booked(Action<IGameEventBattleResponse> show) => battle =>
    {
        // Must come before show, which may open screens that read what has been booked under this
        // raid id.
        battle.BookFor(Id);
        show(battle);
    };

    /// <summary>
    /// Both type arguments are inferred from the request. A callback written for a shared
    /// interface, such as IGameEventRoom, still fits the concrete response because Action is
    /// contravariant.
    /// </summary>
    ITask Ask<TRequest, TResponse>(IRequest<TRequest, TResponse> request, Action<TResponse> onResponse)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new() => owner.Send(request, onResponse, OnError, OnGivenUp);

    void OnError(ErrorData error)
    {
        // A stored password that the server won't have would fail at every attempt.
        if (error.NameType == ErrorNameType.KorvaneGameEventInvalidPasswordFormatError)
        {
            // Switch and value are stored per raid type, so only the settings of the kind that
            // failed are reset.
            GameEventBattlePlaySettings.SetEnablePasswordCondition(gameEvent.RaidType, false);
            GameEventBattlePlaySettings.SetPasswordConditionValue(gameEvent.RaidType, "");
        }
        // Reached for a password error too: resetting the settings doesn't replace telling the
        // caller's handler.
        Errors.Handle(error);
    }
}
