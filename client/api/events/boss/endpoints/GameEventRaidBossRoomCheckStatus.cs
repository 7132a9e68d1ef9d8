/*
 * Polls one raid boss room by id and key, sending a version number along. The reply brings a whole
 * room record, which has a version of its own, plus a numeric status.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomCheckStatusRequest
    : ApiRequest<GameEventRaidBossRoomCheckStatusRequest, GameEventRaidBossRoomCheckStatusResponse>
{
    public long room_id;
    public int room_key;
    public int version;

    public override string GetPath => "/api/game_event/raid_boss/room/check_status";
}

public sealed partial class GameEventRaidBossRoomCheckStatusResponse
    : ApiResponse<GameEventRaidBossRoomCheckStatusRequest, GameEventRaidBossRoomCheckStatusResponse>
{
    public GameEventRaidBossRoom room = new();
    public int status;
}
