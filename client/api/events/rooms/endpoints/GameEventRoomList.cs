/*
 * Asks for the rooms of one raid and quest, with raid mode and type as integers. The list starts
 * empty, not null.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomListRequest : ApiRequest<GameEventRoomListRequest, GameEventRoomListResponse>
{
    public int quest_id;
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/room/list";
}

public sealed partial class GameEventRoomListResponse : ApiResponse<GameEventRoomListRequest, GameEventRoomListResponse>
{
    public GameEventRoom[] rooms = [];
}
