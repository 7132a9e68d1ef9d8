/*
 * Opens a room for a raid and quest under the given condition. The response declares no fields
 * because it inherits the room's, and is itself the room.
 */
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

public sealed partial class GameEventRoomCreateResponse : GameEventRoomResponse<GameEventRoomCreateRequest, GameEventRoomCreateResponse>;
