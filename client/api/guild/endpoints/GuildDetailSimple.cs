/*
 * Fetches a guild's short detail by id: one admin member instead of the member list. These fields
 * back the IGuildDetailSimpleResponse properties.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildDetailSimpleRequest : ApiRequest<GuildDetailSimpleRequest, GuildDetailSimpleResponse>
{
    public long guild_id;

    public override string GetPath => "/api/guild/detail_simple";
}

public sealed partial class GuildDetailSimpleResponse : ApiResponse<GuildDetailSimpleRequest, GuildDetailSimpleResponse>
{
    public GuildGuildMember admin_member = new();
    public GuildGuildInfo guild = new();
    public string guild_message = "";
}
