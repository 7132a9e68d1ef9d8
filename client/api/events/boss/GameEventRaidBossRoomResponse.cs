/*
 * Shows a room answer as an IGameEventRaidBossRoom, so code can treat it like a room from the
 * list. The properties forward the raw fields.
 */
namespace Korvane.Network.Apis;

/// <summary>The raid boss's room that the player has opened or entered.</summary>
public abstract class GameEventRaidBossRoomResponse<TRequest, TResponse> : ApiResponse<TRequest, TResponse>, IGameEventRaidBossRoom
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>
{
    public GameEventRoomViewCondition condition = new();
    public GameEventRoomRoomMember[] members = [];
    public long room_id;
    public int room_key;
    public int version;

    public long RoomId => room_id;
    public int RoomKey => room_key;
    public int Version => version;
    public GameEventRoomViewCondition Condition => condition;
    /// <summary>
    /// No sorting takes place here; the order is the one members already has.
    /// </summary>
    public GameEventRoomRoomMember[] SortedMembers => members;
}
