/*
 * Turns each room action into its request and passes it to Send, which makes a task of it,
 * attaches the callbacks and adds it to the task queue. Enum arguments go out as plain integers,
 * and an existing room is named by its id alone. The methods are virtual, so a subclass can
 * replace single actions and still use Send for its own requests.
 */
namespace Korvane.Network.Apis;

/// <summary>For the kinds of event that have no room routes of their own.</summary>
public class GameEventRoomProxy : IGameEventRoomProxy
{
    /// <summary>
    /// A callback that takes the interface fits here because Action is contravariant: it may stand
    /// where an Action of the concrete response is expected. The response class must therefore go
    /// on implementing the interface.
    /// </summary>
    public virtual void RoomList(
        int raidId, RaidType raidType, RaidMode raidMode, int questId,
        Action<IGameEventRoomListResponse>? onResponse, Action<ErrorData>? onError) => Send(
        new GameEventRoomListRequest { quest_id = questId, raid_id = raidId, raid_mode = (int)raidMode, raid_type = (int)raidType },
        onResponse, onError);

    public virtual void Create(
        int raidId, RaidType raidType, RaidMode raidMode, int questId, GameEventRoomEditCondition editCondition,
        Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError) => Send(
        new GameEventRoomCreateRequest
        {
            condition = editCondition, quest_id = questId, raid_id = raidId, raid_mode = (int)raidMode, raid_type = (int)raidType,
        },
        onResponse, onError);

    /// <summary>
    /// RoomId is a long but the request field is an int. Rooms whose room_id is an int have only
    /// widened it, so the cast gives back the same number.
    /// </summary>
    public virtual void Join(IGameEventRoom room, Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError, string password = "") =>
        Send(new GameEventRoomJoinRequest { password = password, room_id = (int)room.RoomId }, onResponse, onError);

    public virtual void QuickJoin(
        int raidId, RaidType raidType, RaidMode raidMode, int questId,
        Action<IGameEventRoom>? onResponse, Action<ErrorData>? onError) => Send(
        new GameEventRoomQuickJoinRequest { quest_id = questId, raid_id = raidId, raid_mode = (int)raidMode, raid_type = (int)raidType },
        onResponse, onError);

    public virtual void Start(IGameEventRoom room, Action<IGameEventBattleResponse>? onResponse, Action<ErrorData>? onError) =>
        Send(new GameEventRoomStartRequest { room_id = (int)room.RoomId }, onResponse, onError);

    /// <summary>
    /// Takes no error callback, so a caller that must react to a failed fetch gets no word of it
    /// through this method.
    /// </summary>
    public virtual void StartAsMember(IGameEventRoom room, Action<IGameEventBattleResponse>? onResponse) =>
        Send(new GameEventRoomMemberBattleRequest { room_id = (int)room.RoomId }, onResponse, onError: null);

    /// <summary>
    /// The response is dropped because the caller's callback takes no argument; a null callback is
    /// skipped.
    /// </summary>
    public virtual void Leave(IGameEventRoom room, Action? onResponse, Action<ErrorData>? onError) =>
        Send(new GameEventRoomLeaveRequest { room_id = (int)room.RoomId }, _ => onResponse?.Invoke(), onError);

    /// <summary>
    /// The request argument fixes both type parameters, so callers need not spell them out.
    /// </summary>
    protected static void Send<TRequest, TResponse>(
        IRequest<TRequest, TResponse> request, Action<TResponse>? onResponse, Action<ErrorData>? onError)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new() => request.ToTask().OnResponse(onResponse, onError).AddToTaskQueue();
}
