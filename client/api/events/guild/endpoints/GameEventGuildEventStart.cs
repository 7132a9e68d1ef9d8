/*
 * Launches the battle of a guild event room by id. The reply extends the common battle response
 * with event values that IGameEventGuildEventBattleResponse exposes.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventStartRequest : ApiRequest<GameEventGuildEventStartRequest, GameEventGuildEventStartResponse>
{
    public int room_id;

    public override string GetPath => "/api/game_event/guild_event/start";
}

public sealed partial class GameEventGuildEventStartResponse
    : GameEventBattleResponse<GameEventGuildEventStartRequest, GameEventGuildEventStartResponse>
{
    public int damage_rate;
    public int event_point;
    public int hp_max_rate;
}
