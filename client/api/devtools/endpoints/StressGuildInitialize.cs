/*
 * Names the /api/stress/guild/initialize endpoint; neither the request nor the answer adds fields
 * of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressGuildInitializeRequest : ApiRequest<StressGuildInitializeRequest, StressGuildInitializeResponse>
{
    public override string GetPath => "/api/stress/guild/initialize";
}

public sealed partial class StressGuildInitializeResponse : ApiResponse<StressGuildInitializeRequest, StressGuildInitializeResponse>;
