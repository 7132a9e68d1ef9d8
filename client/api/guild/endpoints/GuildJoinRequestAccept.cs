/*
 * Accepts one join request, named by the request's own id and not the player's; the answer adds no
 * fields.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildJoinRequestAcceptRequest : ApiRequest<GuildJoinRequestAcceptRequest, GuildJoinRequestAcceptResponse>
{
    public int join_request_id;

    public override string GetPath => "/api/guild/join_request/accept";
}

public sealed partial class GuildJoinRequestAcceptResponse : ApiResponse<GuildJoinRequestAcceptRequest, GuildJoinRequestAcceptResponse>;
