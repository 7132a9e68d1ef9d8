/*
 * Dismisses a player from a room. The target is named by player id and world id together, and the
 * response adds no fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRoomDismissRequest : ApiRequest<GameEventRoomDismissRequest, GameEventRoomDismissResponse>
{
    public int room_id;
    public string target_player_id = "";
    public int target_world_id;

    public override string GetPath => "/api/game_event/room/dismiss";
}

public sealed partial class GameEventRoomDismissResponse : ApiResponse<GameEventRoomDismissRequest, GameEventRoomDismissResponse>;
