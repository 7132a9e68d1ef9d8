/*
 * Holds a message as received; its nested records start as empty objects, not null.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChatMessage
{
    public string message = "";
    public ChatRaidInfo raid_info = new();
    public ChatSender sender = new();
    public string sent_at = "";
    public long serial_number;
    public int stamp_id;
}
