/*
 * Enters a chosen raid boss room by id and key. The password starts as an empty string, and the
 * reply shares its base with room creation and quick join.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomJoinRequest
    : ApiRequest<GameEventRaidBossRoomJoinRequest, GameEventRaidBossRoomJoinResponse>
{
    public string password = "";
    public long room_id;
    public int room_key;

    public override string GetPath => "/api/game_event/raid_boss/room/join";
}

public sealed partial class GameEventRaidBossRoomJoinResponse
    : GameEventRaidBossRoomResponse<GameEventRaidBossRoomJoinRequest, GameEventRaidBossRoomJoinResponse>;
