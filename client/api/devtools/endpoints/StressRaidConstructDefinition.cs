/*
 * Names the /api/stress/raid/construct_definition endpoint; neither the request nor the answer
 * adds fields of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressRaidConstructDefinitionRequest
    : ApiRequest<StressRaidConstructDefinitionRequest, StressRaidConstructDefinitionResponse>
{
    public override string GetPath => "/api/stress/raid/construct_definition";
}

public sealed partial class StressRaidConstructDefinitionResponse
    : ApiResponse<StressRaidConstructDefinitionRequest, StressRaidConstructDefinitionResponse>;
