/*
 * Calls /api/stress/unit/initialize without fields of its own and receives sub units with their
 * character, avatar and equipment ids.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressUnitInitializeRequest : ApiRequest<StressUnitInitializeRequest, StressUnitInitializeResponse>
{
    public override string GetPath => "/api/stress/unit/initialize";
}

public sealed partial class StressUnitInitializeResponse : ApiResponse<StressUnitInitializeRequest, StressUnitInitializeResponse>
{
    public StressUnitInitializeResponseSubUnits[] sub_units = [];
}
