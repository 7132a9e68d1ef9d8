/*
 * Joins a raid boss room without naming one: just the boss is sent, and the room comes back
 * through the same response base as an ordinary join.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomQuickJoinRequest
    : ApiRequest<GameEventRaidBossRoomQuickJoinRequest, GameEventRaidBossRoomQuickJoinResponse>
{
    public int raid_boss_id;

    public override string GetPath => "/api/game_event/raid_boss/room/quick_join";
}

public sealed partial class GameEventRaidBossRoomQuickJoinResponse
    : GameEventRaidBossRoomResponse<GameEventRaidBossRoomQuickJoinRequest, GameEventRaidBossRoomQuickJoinResponse>;
