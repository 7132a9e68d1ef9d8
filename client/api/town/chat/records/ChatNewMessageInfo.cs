/*
 * Reports the newest serial number of one chat type.
 */
namespace Korvane.Network.Apis;

public sealed partial class ChatNewMessageInfo
{
    public int chat_type;
    public long newest_serial_number;
}
