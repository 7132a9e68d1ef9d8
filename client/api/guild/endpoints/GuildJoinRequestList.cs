/*
 * Fetches the waiting join requests; each entry can be shown as a player profile with name, rank
 * and power.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildJoinRequestListRequest : ApiRequest<GuildJoinRequestListRequest, GuildJoinRequestListResponse>
{
    public override string GetPath => "/api/guild/join_request/list";
}

public sealed partial class GuildJoinRequestListResponse : ApiResponse<GuildJoinRequestListRequest, GuildJoinRequestListResponse>
{
    public GuildGuildJoinRequest[] join_requests = [];
}
