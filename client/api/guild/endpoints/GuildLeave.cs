/*
 * Leaves the current guild; neither the request nor the answer adds fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildLeaveRequest : ApiRequest<GuildLeaveRequest, GuildLeaveResponse>
{
    public override string GetPath => "/api/guild/leave";
}

public sealed partial class GuildLeaveResponse : ApiResponse<GuildLeaveRequest, GuildLeaveResponse>;
