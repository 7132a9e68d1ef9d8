/*
 * Enters a room by its id and a password, empty by default; the response is itself the room
 * entered.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomJoinRequest : ApiRequest<GameEventRoomJoinRequest, GameEventRoomJoinResponse>
{
    public string password = "";
    public int room_id;

    public override string GetPath => "/api/game_event/room/join";
}

public sealed partial class GameEventRoomJoinResponse : GameEventRoomResponse<GameEventRoomJoinRequest, GameEventRoomJoinResponse>;
