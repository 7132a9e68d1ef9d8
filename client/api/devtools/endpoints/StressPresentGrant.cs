/*
 * Sends items with a message and an optional deadline to /api/stress/present/grant; the answer
 * adds no fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class StressPresentGrantRequest : ApiRequest<StressPresentGrantRequest, StressPresentGrantResponse>
{
    public string expire_at = "";
    /// <summary>
    /// Set apart from expire_at, and false by default.
    /// </summary>
    public bool has_deadline;
    public ItemEntity[] items = [];
    public string message = "";

    public override string GetPath => "/api/stress/present/grant";
}

public sealed partial class StressPresentGrantResponse : ApiResponse<StressPresentGrantRequest, StressPresentGrantResponse>;
