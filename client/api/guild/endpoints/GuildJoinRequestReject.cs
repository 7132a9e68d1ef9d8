/*
 * Rejects one join request by its id, mirroring the accept call; the answer likewise adds no
 * fields of its own.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildJoinRequestRejectRequest : ApiRequest<GuildJoinRequestRejectRequest, GuildJoinRequestRejectResponse>
{
    public int join_request_id;

    public override string GetPath => "/api/guild/join_request/reject";
}

public sealed partial class GuildJoinRequestRejectResponse : ApiResponse<GuildJoinRequestRejectRequest, GuildJoinRequestRejectResponse>;
