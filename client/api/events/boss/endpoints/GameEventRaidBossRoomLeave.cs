/*
 * Takes the player out of a raid boss room named by id and key. The reply adds no fields, so
 * success or failure is its only news here.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomLeaveRequest
    : ApiRequest<GameEventRaidBossRoomLeaveRequest, GameEventRaidBossRoomLeaveResponse>
{
    public long room_id;
    public int room_key;

    public override string GetPath => "/api/game_event/raid_boss/room/leave";
}

public sealed partial class GameEventRaidBossRoomLeaveResponse
    : ApiResponse<GameEventRaidBossRoomLeaveRequest, GameEventRaidBossRoomLeaveResponse>;
