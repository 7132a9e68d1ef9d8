/*
 * Names the /api/stress/player/add_common_coin endpoint; the request declares no amount, and the
 * answer adds no fields of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressPlayerAddCommonCoinRequest
    : ApiRequest<StressPlayerAddCommonCoinRequest, StressPlayerAddCommonCoinResponse>
{
    public override string GetPath => "/api/stress/player/add_common_coin";
}

public sealed partial class StressPlayerAddCommonCoinResponse
    : ApiResponse<StressPlayerAddCommonCoinRequest, StressPlayerAddCommonCoinResponse>;
