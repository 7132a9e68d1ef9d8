/*
 * Changes the invite message, which is separate from the guild message and has its own path; the
 * answer carries the resulting text.
 */
namespace Korvane.Network.Apis;

public sealed partial class GuildInviteMessageChangeRequest : ApiRequest<GuildInviteMessageChangeRequest, GuildInviteMessageChangeResponse>
{
    public string invite_message = "";

    public override string GetPath => "/api/guild/invite_message/change";
}

public sealed partial class GuildInviteMessageChangeResponse
    : ApiResponse<GuildInviteMessageChangeRequest, GuildInviteMessageChangeResponse>
{
    public string invite_message = "";
}
