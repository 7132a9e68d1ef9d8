/*
 * Launches the battle of an existing raid boss room, named by id and key. The result arrives
 * wholly through the battle response base shared with the member and single-player calls.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomStartRequest
    : ApiRequest<GameEventRaidBossRoomStartRequest, GameEventRaidBossRoomStartResponse>
{
    public long room_id;
    public int room_key;

    public override string GetPath => "/api/game_event/raid_boss/room/start";
}

public sealed partial class GameEventRaidBossRoomStartResponse
    : GameEventRaidBossBattleResponse<GameEventRaidBossRoomStartRequest, GameEventRaidBossRoomStartResponse>;
