/*
 * Fetches a guild event battle as a member of the room. Its reply has the same event values as the
 * start reply, read through IGameEventGuildEventBattleResponse, plus a status.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventGuildEventMemberBattleRequest
    : ApiRequest<GameEventGuildEventMemberBattleRequest, GameEventGuildEventMemberBattleResponse>
{
    public int room_id;

    public override string GetPath => "/api/game_event/guild_event/member_battle";
}

public sealed partial class GameEventGuildEventMemberBattleResponse
    : GameEventBattleResponse<GameEventGuildEventMemberBattleRequest, GameEventGuildEventMemberBattleResponse>
{
    public int damage_rate;
    public int event_point;
    public int hp_max_rate;
    public int status;
}
