/*
 * Enters a guild event room by id and password. The id is an int here, which is why the room proxy
 * casts RoomId before sending it.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventJoinRequest : ApiRequest<GameEventGuildEventJoinRequest, GameEventGuildEventJoinResponse>
{
    public string password = "";
    public int room_id;

    public override string GetPath => "/api/game_event/guild_event/join";
}

public sealed partial class GameEventGuildEventJoinResponse
    : GameEventRoomResponse<GameEventGuildEventJoinRequest, GameEventGuildEventJoinResponse>;
