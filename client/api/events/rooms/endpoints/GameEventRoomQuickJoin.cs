/*
 * Enters a room without naming one: the request gives only the raid, its mode and type, and the
 * quest. The response is itself the room.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomQuickJoinRequest : ApiRequest<GameEventRoomQuickJoinRequest, GameEventRoomQuickJoinResponse>
{
    public int quest_id;
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/room/quick_join";
}

public sealed partial class GameEventRoomQuickJoinResponse
    : GameEventRoomResponse<GameEventRoomQuickJoinRequest, GameEventRoomQuickJoinResponse>;
