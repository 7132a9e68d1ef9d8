/*
 * Changes the guild message. The answer carries the message too, so the caller can show the
 * server's text instead of its own input.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildGuildMessageChangeRequest : ApiRequest<GuildGuildMessageChangeRequest, GuildGuildMessageChangeResponse>
{
    public string guild_message = "";

    public override string GetPath => "/api/guild/guild_message/change";
}

public sealed partial class GuildGuildMessageChangeResponse : ApiResponse<GuildGuildMessageChangeRequest, GuildGuildMessageChangeResponse>
{
    public string guild_message = "";
}
