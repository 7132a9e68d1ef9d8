/*
 * Opens a guild event room for a quest, with the raid named by id, mode and type.
 * GameEventGuildEventRoomProxy builds the request, and the reply comes from the common room
 * response base.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventCreateRequest
    : ApiRequest<GameEventGuildEventCreateRequest, GameEventGuildEventCreateResponse>
{
    public GameEventRoomEditCondition condition = new();
    public int quest_id;
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/guild_event/create";
}

public sealed partial class GameEventGuildEventCreateResponse
    : GameEventRoomResponse<GameEventGuildEventCreateRequest, GameEventGuildEventCreateResponse>;
