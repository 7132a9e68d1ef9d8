/*
 * Checks the stamp's period against the server's time on every read.
 */
namespace MasterData;

public sealed partial class ChatStampData
{
    public bool IsValid => ServerDateTime.IsValidWith(StartAt, EndAt);
}
