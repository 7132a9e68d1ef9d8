/*
 * Sends items with a message and an optional deadline to /api/debug/present/grant; the answer adds
 * no fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class DebugPresentGrantRequest : ApiRequest<DebugPresentGrantRequest, DebugPresentGrantResponse>
{
    public string expire_at = "";
    /// <summary>
    /// False by default, so setting expire_at alone does not raise it.
    /// </summary>
    public bool has_deadline;
    public ItemEntity[] items = [];
    public string message = "";

    public override string GetPath => "/api/debug/present/grant";
}

public sealed partial class DebugPresentGrantResponse : ApiResponse<DebugPresentGrantRequest, DebugPresentGrantResponse>;
