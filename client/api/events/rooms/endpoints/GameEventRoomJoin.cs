namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomJoinRequest : ApiRequest<GameEventRoomJoinRequest, GameEventRoomJoinResponse>
{
    public string password = "";
    public int room_id;

    public override string GetPath => "/api/game_event/room/join";
}

public sealed partial class GameEventRoomJoinResponse : ApiResponse<GameEventRoomJoinRequest, GameEventRoomJoinResponse>
{
    public GameEventRoomViewCondition condition = new();
    public string last_updated_at = "";
    public GameEventRoomRoomMember[] members = [];
    public int room_id;
}
