/*
 * Puts one player out of a raid boss room. The room is named by id and key, the player by player
 * id plus world id, and the reply adds no fields of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomDismissRequest
    : ApiRequest<GameEventRaidBossRoomDismissRequest, GameEventRaidBossRoomDismissResponse>
{
    public long room_id;
    public int room_key;
    public string target_player_id = "";
    public int target_world_id;

    public override string GetPath => "/api/game_event/raid_boss/room/dismiss";
}

public sealed partial class GameEventRaidBossRoomDismissResponse
    : ApiResponse<GameEventRaidBossRoomDismissRequest, GameEventRaidBossRoomDismissResponse>;
