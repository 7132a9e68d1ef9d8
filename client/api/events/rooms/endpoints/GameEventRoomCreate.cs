namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomCreateRequest : ApiRequest<GameEventRoomCreateRequest, GameEventRoomCreateResponse>
{
    public GameEventRoomEditCondition condition = new();
    public int quest_id;
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/room/create";
}

public sealed partial class GameEventRoomCreateResponse : ApiResponse<GameEventRoomCreateRequest, GameEventRoomCreateResponse>
{
    public GameEventRoomViewCondition condition = new();
    public string last_updated_at = "";
    public GameEventRoomRoomMember[] members = [];
    public int room_id;
}
