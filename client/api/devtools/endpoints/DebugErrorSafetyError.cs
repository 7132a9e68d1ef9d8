/*
 * Names the /api/debug/error/safety_error endpoint; neither the request nor the answer adds fields
 * of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class DebugErrorSafetyErrorRequest : ApiRequest<DebugErrorSafetyErrorRequest, DebugErrorSafetyErrorResponse>
{
    public override string GetPath => "/api/debug/error/safety_error";
}

public sealed partial class DebugErrorSafetyErrorResponse : ApiResponse<DebugErrorSafetyErrorRequest, DebugErrorSafetyErrorResponse>;
