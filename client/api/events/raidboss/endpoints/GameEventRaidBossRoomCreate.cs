/*
 * Opens a room for one boss. The wanted condition goes out as an edit type and comes back as a
 * view type, and later requests for the room need both room_id and room_key from this answer.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomCreateRequest
    : ApiRequest<GameEventRaidBossRoomCreateRequest, GameEventRaidBossRoomCreateResponse>
{
    public GameEventRoomEditCondition condition = new();
    public int raid_boss_id;

    public override string GetPath => "/api/game_event/raid_boss/room/create";
}

public sealed partial class GameEventRaidBossRoomCreateResponse
    : ApiResponse<GameEventRaidBossRoomCreateRequest, GameEventRaidBossRoomCreateResponse>
{
    public GameEventRoomViewCondition condition = new();
    public GameEventRoomRoomMember[] members = [];
    public long room_id;
    public int room_key;
    public int version;
}
