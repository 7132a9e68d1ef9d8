/*
 * Opens a raid boss room for the given boss under the given conditions. The reply adds no fields
 * and takes its content from the response base shared with join and quick join.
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
    : GameEventRaidBossRoomResponse<GameEventRaidBossRoomCreateRequest, GameEventRaidBossRoomCreateResponse>;
