/*
 * Names the /api/debug/error/internal_error endpoint; neither the request nor the answer adds
 * fields of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class DebugErrorInternalErrorRequest : ApiRequest<DebugErrorInternalErrorRequest, DebugErrorInternalErrorResponse>
{
    public override string GetPath => "/api/debug/error/internal_error";
}

public sealed partial class DebugErrorInternalErrorResponse : ApiResponse<DebugErrorInternalErrorRequest, DebugErrorInternalErrorResponse>;
