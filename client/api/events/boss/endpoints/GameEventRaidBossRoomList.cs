/*
 * Lists the rooms open for one raid boss. The array starts empty, so a reply without rooms can be
 * looped over without a null check.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomListRequest
    : ApiRequest<GameEventRaidBossRoomListRequest, GameEventRaidBossRoomListResponse>
{
    public int raid_boss_id;

    public override string GetPath => "/api/game_event/raid_boss/room/list";
}

public sealed partial class GameEventRaidBossRoomListResponse
    : ApiResponse<GameEventRaidBossRoomListRequest, GameEventRaidBossRoomListResponse>
{
    public GameEventRaidBossRoom[] rooms = [];
}
