/*
 * Fetches a number of messages of one chat type, from a serial number on. The response names the
 * type again, which decides where the messages are stored.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChatGetMessageRequest : ApiRequest<ChatGetMessageRequest, ChatGetMessageResponse>
{
    public int chat_type;
    public int count;
    /// <summary>
    /// Never filled with a guess: FromNewest is resolved in the constructor.
    /// </summary>
    public long start_serial_number;

    public override string GetPath => "/api/chat/get_message";
}

public sealed partial class ChatGetMessageResponse : ApiResponse<ChatGetMessageRequest, ChatGetMessageResponse>
{
    public int chat_type;
    public ChatMessage[] messages = [];
}
