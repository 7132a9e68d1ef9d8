/*
 * Names the /api/stress/raid/initialize endpoint; neither the request nor the answer adds fields
 * of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressRaidInitializeRequest : ApiRequest<StressRaidInitializeRequest, StressRaidInitializeResponse>
{
    public override string GetPath => "/api/stress/raid/initialize";
}

public sealed partial class StressRaidInitializeResponse : ApiResponse<StressRaidInitializeRequest, StressRaidInitializeResponse>;
