/*
 * Names the /api/stress/gacha/initialize endpoint; neither the request nor the answer adds fields
 * of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressGachaInitializeRequest : ApiRequest<StressGachaInitializeRequest, StressGachaInitializeResponse>
{
    public override string GetPath => "/api/stress/gacha/initialize";
}

public sealed partial class StressGachaInitializeResponse : ApiResponse<StressGachaInitializeRequest, StressGachaInitializeResponse>;
