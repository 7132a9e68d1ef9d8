/*
 * Gives the create, join and quick-join responses one shape. The room's fields sit directly in the
 * response, and the IGameEventRoom properties read them, so a callback receives the response
 * itself as the room.
 */
namespace Korvane.Network.Apis;

/// <summary>The room that the player has opened or entered.</summary>
public abstract class GameEventRoomResponse<TRequest, TResponse> : ApiResponse<TRequest, TResponse>, IGameEventRoom
    where TRequest : IRequest<TRequest, TResponse>
    where TResponse : IResponse<TRequest, TResponse>
{
    public GameEventRoomViewCondition condition = new();
    public string last_updated_at = "";
    public GameEventRoomRoomMember[] members = [];
    public int room_id;

    public long RoomId => room_id;
    public string LastUpdatedAt => last_updated_at;
    public GameEventRoomViewCondition Condition => condition;
    public GameEventRoomRoomMember[] SortedMembers => members;
}
