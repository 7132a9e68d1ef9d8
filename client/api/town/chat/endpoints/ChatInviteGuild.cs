/*
 * Posts a guild invitation that carries a language instead of a text. The response returns chat
 * messages, and finishing it also marks today's invitation as done.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChatInviteGuildRequest : ApiRequest<ChatInviteGuildRequest, ChatInviteGuildResponse>
{
    public int chat_type;
    public long current_serial_number;
    public int language;

    public override string GetPath => "/api/chat/invite_guild";
}

public sealed partial class ChatInviteGuildResponse : ApiResponse<ChatInviteGuildRequest, ChatInviteGuildResponse>
{
    public int chat_type;
    public ChatMessage[] messages = [];
}
