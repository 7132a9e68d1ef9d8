/*
 * Sends a quantity to /api/debug/player/get and receives an array of DebugPlayer, which is empty
 * until it is filled.
 */
namespace Korvane.Network.Apis;

public sealed partial class DebugPlayerGetRequest : ApiRequest<DebugPlayerGetRequest, DebugPlayerGetResponse>
{
    public int quantity;

    public override string GetPath => "/api/debug/player/get";
}

public sealed partial class DebugPlayerGetResponse : ApiResponse<DebugPlayerGetRequest, DebugPlayerGetResponse>
{
    public DebugPlayer[] players = [];
}
