/*
 * Lists guild event rooms for one quest of a raid. The rooms are the common GameEventRoom type,
 * which lets the reply implement IGameEventRoomListResponse in its other partial.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventRoomListRequest
    : ApiRequest<GameEventGuildEventRoomListRequest, GameEventGuildEventRoomListResponse>
{
    public int quest_id;
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/guild_event/room_list";
}

public sealed partial class GameEventGuildEventRoomListResponse
    : ApiResponse<GameEventGuildEventRoomListRequest, GameEventGuildEventRoomListResponse>
{
    public GameEventRoom[] rooms = [];
}
