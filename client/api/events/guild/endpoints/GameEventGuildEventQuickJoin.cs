/*
 * Finds and joins a guild event room for the given quest and raid. No room id is sent, and the
 * common room response base brings the room back.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventQuickJoinRequest
    : ApiRequest<GameEventGuildEventQuickJoinRequest, GameEventGuildEventQuickJoinResponse>
{
    public int quest_id;
    public int raid_id;
    public int raid_mode;
    public int raid_type;

    public override string GetPath => "/api/game_event/guild_event/quick_join";
}

public sealed partial class GameEventGuildEventQuickJoinResponse
    : GameEventRoomResponse<GameEventGuildEventQuickJoinRequest, GameEventGuildEventQuickJoinResponse>;
