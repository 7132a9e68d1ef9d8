/*
 * Fetches the display item of the player's own profile, which replaces the one held by
 * PlayerEntity on finishing.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerProfileGetRequest : ApiRequest<PlayerProfileGetRequest, PlayerProfileGetResponse>
{
    public override string GetPath => "/api/player/profile/get";
}

public sealed partial class PlayerProfileGetResponse : ApiResponse<PlayerProfileGetRequest, PlayerProfileGetResponse>
{
    public PlayerProfileDisplayItem profile_display_item = new();
}
