/*
 * Sends a name to /api/debug/player/register and receives the player's three ids: a text player id
 * and numeric friend and short ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class DebugPlayerRegisterRequest : ApiRequest<DebugPlayerRegisterRequest, DebugPlayerRegisterResponse>
{
    public string name = "";

    public override string GetPath => "/api/debug/player/register";
}

public sealed partial class DebugPlayerRegisterResponse : ApiResponse<DebugPlayerRegisterRequest, DebugPlayerRegisterResponse>
{
    public long player_friend_id;
    public string player_id = "";
    public long player_short_id;
}
