/*
 * Calls /api/stress/deck/initialize without fields of its own and receives sub unit ids, an empty
 * array until filled.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressDeckInitializeRequest : ApiRequest<StressDeckInitializeRequest, StressDeckInitializeResponse>
{
    public override string GetPath => "/api/stress/deck/initialize";
}

public sealed partial class StressDeckInitializeResponse : ApiResponse<StressDeckInitializeRequest, StressDeckInitializeResponse>
{
    public int[] sub_unit_ids = [];
}
