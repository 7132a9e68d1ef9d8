namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventJoinRequest : ApiRequest<GameEventGuildEventJoinRequest, GameEventGuildEventJoinResponse>
{
    public string password = "";
    public int room_id;

    public override string GetPath => "/api/game_event/guild_event/join";
}

public sealed partial class GameEventGuildEventJoinResponse : ApiResponse<GameEventGuildEventJoinRequest, GameEventGuildEventJoinResponse>
{
    public GameEventRoomViewCondition condition = new();
    public string last_updated_at = "";
    public GameEventRoomRoomMember[] members = [];
    public int room_id;
}
