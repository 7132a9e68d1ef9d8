/*
 * Posts either a text or a stamp to one chat. The constructor empties the text when a stamp is
 * set, and the response returns messages to add to that chat.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChatPostMessageRequest : ApiRequest<ChatPostMessageRequest, ChatPostMessageResponse>
{
    public int chat_type;
    public long current_serial_number;
    public string message = "";
    public int stamp_id;

    public override string GetPath => "/api/chat/post_message";
}

public sealed partial class ChatPostMessageResponse : ApiResponse<ChatPostMessageRequest, ChatPostMessageResponse>
{
    public int chat_type;
    public ChatMessage[] messages = [];
}
