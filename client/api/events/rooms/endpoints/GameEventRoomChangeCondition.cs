/*
 * Sends a room's edited condition and receives the one to display. The two differ in type: the
 * edit form holds the password itself, the view form a flag for whether one is required.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomChangeConditionRequest
    : ApiRequest<GameEventRoomChangeConditionRequest, GameEventRoomChangeConditionResponse>
{
    public GameEventRoomEditCondition condition = new();
    public int room_id;

    public override string GetPath => "/api/game_event/room/change_condition";
}

public sealed partial class GameEventRoomChangeConditionResponse
    : ApiResponse<GameEventRoomChangeConditionRequest, GameEventRoomChangeConditionResponse>
{
    public GameEventRoomViewCondition new_condition = new();
}
