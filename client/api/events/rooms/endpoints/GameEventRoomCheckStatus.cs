/*
 * Asks how one room stands, passing its id and a last-updated text. The response brings the room,
 * the raid it belongs to and a status number.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomCheckStatusRequest : ApiRequest<GameEventRoomCheckStatusRequest, GameEventRoomCheckStatusResponse>
{
    public string last_updated_at = "";
    public int room_id;

    public override string GetPath => "/api/game_event/room/check_status";
}

public sealed partial class GameEventRoomCheckStatusResponse
    : ApiResponse<GameEventRoomCheckStatusRequest, GameEventRoomCheckStatusResponse>
{
    public int raid_id;
    public int raid_mode;
    public int raid_type;
    public GameEventRoom room = new();
    public int status;
}
