/*
 * Sends a name for checking and receives a name back; the two fields are separate, so the answer
 * must be read from the response.
 */
namespace Korvane.Network.Apis;

public sealed partial class PlayerUnsignedNameCheckRequest : ApiRequest<PlayerUnsignedNameCheckRequest, PlayerUnsignedNameCheckResponse>
{
    public string name = "";

    public override string GetPath => "/api/player/unsigned/name/check";
}

public sealed partial class PlayerUnsignedNameCheckResponse : ApiResponse<PlayerUnsignedNameCheckRequest, PlayerUnsignedNameCheckResponse>
{
    public string name = "";
}
