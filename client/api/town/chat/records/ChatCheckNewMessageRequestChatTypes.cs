/*
 * Pairs one chat type with its current serial number.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChatCheckNewMessageRequestChatTypes
{
    public int chat_type;
    public long current_serial_number;
}
