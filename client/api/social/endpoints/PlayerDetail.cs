/*
 * Looks up a player by player id and world id. The reply holds the target's friend status, guild
 * and profile beside one's own guild, and goes to the guild entity on finishing.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerDetailRequest : ApiRequest<PlayerDetailRequest, PlayerDetailResponse>
{
    public string player_id = "";
    public int world_id;

    public override string GetPath => "/api/player/detail";
}

public sealed partial class PlayerDetailResponse : ApiResponse<PlayerDetailRequest, PlayerDetailResponse>
{
    public PlayerDetailResponseSelfPlayer self_player = new();
    public PlayerDetailResponseTargetPlayer target_player = new();
}
