/*
 * Names the /api/stress/pvp/ranking/initialize endpoint; neither the request nor the answer adds
 * fields of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressPvpRankingInitializeRequest
    : ApiRequest<StressPvpRankingInitializeRequest, StressPvpRankingInitializeResponse>
{
    public override string GetPath => "/api/stress/pvp/ranking/initialize";
}

public sealed partial class StressPvpRankingInitializeResponse
    : ApiResponse<StressPvpRankingInitializeRequest, StressPvpRankingInitializeResponse>;
