/*
 * Gives chat lines one shape, whether they come live with their sender's name or from a backlog
 * that lists the names apart.
 */
using Realtime = Korvane.Network.Protobufs;

namespace Pellox.Network.Models;

public sealed class GvgChatMessage(ulong serialNumber, int senderType, string senderName, string message, int stampId)
{
    public GvgChatMessage(Realtime.GvgChatMessage line)
        : this(line.SerialNumber, line.SenderType, line.SenderName, line.Message, line.StampId) { }

    public GvgChatMessage(Realtime.Message line, string senderName)
        : this(line.SerialNumber, line.SenderType, senderName, line.Message_, line.StampId) { }

    public ulong SerialNumber => serialNumber;
    public bool IsSystemMessage => (ChatSenderType)senderType == ChatSenderType.system;
    /// <summary>
    /// A system line shows the localized system name, whatever sender name came with it.
    /// </summary>
    public string PlayerName => IsSystemMessage ? LocalizationText.Get("CommonChatLayer-SystemName") : senderName;
    public string Message => message;
    public int StampId => stampId;
    /// <summary>
    /// A stamp id of 0 means that the line has no stamp.
    /// </summary>
    public bool IsStamp => stampId != 0;
}
