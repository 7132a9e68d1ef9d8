/*
 * Fetches a single raid boss room. Unlike the other calls that name a room by id and key, this
 * request also states the boss, and its reply holds just the room record.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomGetRequest : ApiRequest<GameEventRaidBossRoomGetRequest, GameEventRaidBossRoomGetResponse>
{
    public int raid_boss_id;
    public long room_id;
    public int room_key;

    public override string GetPath => "/api/game_event/raid_boss/room/get";
}

public sealed partial class GameEventRaidBossRoomGetResponse
    : ApiResponse<GameEventRaidBossRoomGetRequest, GameEventRaidBossRoomGetResponse>
{
    public GameEventRaidBossRoom room = new();
}
