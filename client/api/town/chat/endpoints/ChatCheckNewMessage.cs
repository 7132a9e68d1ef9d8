/*
 * Asks for news in several chats at once. Each requested type carries a serial number, and the
 * response lists the newest number per type for the chat entity.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChatCheckNewMessageRequest : ApiRequest<ChatCheckNewMessageRequest, ChatCheckNewMessageResponse>
{
    public ChatCheckNewMessageRequestChatTypes[] chat_types = [];

    public override string GetPath => "/api/chat/check_new_message";
}

public sealed partial class ChatCheckNewMessageResponse : ApiResponse<ChatCheckNewMessageRequest, ChatCheckNewMessageResponse>
{
    public ChatNewMessageInfo[] new_message_info_list = [];
}
