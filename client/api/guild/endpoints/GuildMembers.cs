/*
 * Fetches the own guild's members as detail records, which add emblem, power and last login.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildMembersRequest : ApiRequest<GuildMembersRequest, GuildMembersResponse>
{
    public override string GetPath => "/api/guild/members";
}

public sealed partial class GuildMembersResponse : ApiResponse<GuildMembersRequest, GuildMembersResponse>
{
    public GuildGuildMemberDetail[] guild_members = [];
}
