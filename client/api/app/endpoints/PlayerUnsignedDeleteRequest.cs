/*
 * Binds the unsigned delete-request path to its response. The doubled Request in the type name is
 * the endpoint's own word plus the usual suffix.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerUnsignedDeleteRequestRequest
    : ApiRequest<PlayerUnsignedDeleteRequestRequest, PlayerUnsignedDeleteRequestResponse>
{
    public override string GetPath => "/api/player/unsigned/delete_request";
}

public sealed partial class PlayerUnsignedDeleteRequestResponse
    : ApiResponse<PlayerUnsignedDeleteRequestRequest, PlayerUnsignedDeleteRequestResponse>;
