using Korvane.Network.Protobufs;
using ChatLine = Pellox.Network.Models.GvgChatMessage;
using RealtimeLine = Korvane.Network.Protobufs.GvgChatMessage;

namespace Korvane.Network.Entities;

public sealed partial class GvgEntity
{
    readonly OrderedDictionary<ulong, ChatLine> chat = [];

    /// <summary>In the order of arrival, which is not always that of the serial numbers.</summary>
    public IReadOnlyList<ChatLine> ChatMessageList => chat.Values;

    /// <summary>Lines after the serial number below may be missing, and must be fetched before the chat is shown.</summary>
    public bool IsNeedRequestChatMessages { get; private set; }

    public ulong RequestChatMessagesSerialNumber { get; private set; }

    /// <summary>What the player has written and not sent, on whichever screen.</summary>
    public string UnsentChatMessage { get; set; } = "";

    public void AddChatList(RealtimeLine? message)
    {
        if (message is not null)
            chat.TryAdd(message.SerialNumber, new(message));
    }

    public void Update(GvgNoticeGuildChat notice) => AddChatList(notice.Message);

    public void Update(GvgResponseGetChatMessages backlog)
    {
        IsNeedRequestChatMessages = false;
        foreach (var message in backlog.Messages)
        {
            var sender = backlog.SenderNames.FirstOrDefault(name => name.Uid == message.SenderNameUid);
            chat.TryAdd(message.SerialNumber, new(message, sender?.Name ?? ""));
        }
    }

    // A fetch that is still due keeps its starting point.
    void CatchUpTo(RealtimeLine last)
    {
        if (!IsNeedRequestChatMessages)
        {
            RequestChatMessagesSerialNumber = chat.Keys.DefaultIfEmpty().Max();
            IsNeedRequestChatMessages = chat.Count == 0 || RequestChatMessagesSerialNumber != last.SerialNumber;
        }
        AddChatList(last);
    }
}
