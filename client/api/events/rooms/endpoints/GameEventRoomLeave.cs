/*
 * Leaves a room named by its id alone; the response adds no fields to its base.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomLeaveRequest : ApiRequest<GameEventRoomLeaveRequest, GameEventRoomLeaveResponse>
{
    public int room_id;

    public override string GetPath => "/api/game_event/room/leave";
}

public sealed partial class GameEventRoomLeaveResponse : ApiResponse<GameEventRoomLeaveRequest, GameEventRoomLeaveResponse>;
