/*
 * Sends an edited condition for an existing room, named by its id and key together. The reply
 * answers in the separate view type, so callers should take the result from new_condition, not
 * from what they sent.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossRoomChangeConditionRequest
    : ApiRequest<GameEventRaidBossRoomChangeConditionRequest, GameEventRaidBossRoomChangeConditionResponse>
{
    public GameEventRoomEditCondition condition = new();
    public long room_id;
    public int room_key;

    public override string GetPath => "/api/game_event/raid_boss/room/change_condition";
}

public sealed partial class GameEventRaidBossRoomChangeConditionResponse
    : ApiResponse<GameEventRaidBossRoomChangeConditionRequest, GameEventRaidBossRoomChangeConditionResponse>
{
    public GameEventRoomViewCondition new_condition = new();
}
