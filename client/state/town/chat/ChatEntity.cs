using Pellox.Common.Chat;

namespace Korvane.Network.Entities;

/// <summary>The loaded messages of each channel, newest first, and the read marks, which outlast the game.</summary>
public sealed class ChatEntity : Entity<ChatEntity>
{
    readonly Dictionary<ChatType, List<ChatMessage>> channels = new()
    {
        [ChatType.universal] = [],
        [ChatType.world_group] = [],
        [ChatType.world_group_strategy] = [],
        [ChatType.guild] = [],
        [ChatType.guild_fixed] = [],
        [ChatType.all] = [],
    };
    readonly Dictionary<ChatType, long> newestSerialNumbers = [];
    List<SerialInfo>? readMarks;
    bool isMoveToBottom;

    List<SerialInfo> ReadMarks => readMarks ??= StoredLists.Read<SerialInfo>(PlayerPrefsKeys.ChatSerialNumbers);

    public long GetCurrentSerialNumber(ChatType type) => ReadMarks.FirstWith(mark => mark.key, type.ToSearchKey())?.serialNumber ?? 0;

    public long GetNewMessageSerialNumber(ChatType type) => newestSerialNumbers.GetValueOrDefault(type);

    public bool IsChecked(ChatType type) => newestSerialNumbers.ContainsKey(type);

    public (bool IsNew, long SerialNumber) IsNewMessage(ChatType type)
    {
        var newest = GetNewMessageSerialNumber(type);
        return (GetCurrentSerialNumber(type) < newest, newest);
    }

    public IReadOnlyList<ChatMessage> GetCachedMessages(ChatType type) => channels.GetValueOrDefault(type) ?? [];

    /// <summary>With whether the last addition was the player's own, so that the list moves to it.</summary>
    public (IReadOnlyList<ChatMessage> Messages, bool IsMoveToBottom) GetMessages(ChatType type)
    {
        if (!channels.ContainsKey(type))
            Log.Error($"対応していないチャット種別です。 => {type}");
        return (GetCachedMessages(type), isMoveToBottom);
    }

    public void UpdateSerialNumber(long serialNumber, ChatType type)
    {
        ReadMarks.ReplaceOrAdd(new() { key = type.ToSearchKey(), serialNumber = serialNumber }, mark => mark.key);
        StoredLists.Write(PlayerPrefsKeys.ChatSerialNumbers, ReadMarks);
    }

    public void ClearSerialInfo() => readMarks = null;

    public void ForceAlreadyReadSerialNumber(ChatType type) => type.SaveAlreadyReadMessageSerial(GetNewMessageSerialNumber(type));

    public void UpdateCheckNewMessages(ChatNewMessageInfo[] infos)
    {
        foreach (var info in infos)
        {
            (var isNew, newestSerialNumbers[info.ChatType]) = info.ChatType.CheckNewMessages(info.newest_serial_number);
            if (!isNew || !info.ChatType.IsSupportTabType())
                continue;
            Broker.Default.Publish(new UpdateTabBadge(info.ChatType.ToTabType(), IsEnabled: true));
            Broker.Default.Publish(new RefreshChatWindow(info.ChatType.ToTabType(), IsApiRequest: true));
        }
    }

    /// <summary>
    /// A page that is older than all that is loaded goes behind it; a newer one replaces it, unless the two join up. None takes away what
    /// is newer.
    /// </summary>
    public void UpdateMessages(ChatType type, ChatMessage[] page)
    {
        isMoveToBottom = false;
        if (type == ChatType.guild_fixed)
            page.SetFixed();
        if (page.Length == 0 || AddOldMessagesIfNeeded(type, page.SetWorldName()))
            return;
        if (GetCachedMessages(type) is [var newest, ..] && page.All(message => message.serial_number != newest.serial_number))
        {
            // One that was tried again may have been asked for before the newest came.
            if (newest.serial_number > page.Max(message => message.serial_number) && newest.serial_number <= NewestKnown(type))
            {
                channels[type] =
                    [.. channels[type].UnionBy(page, held => held.serial_number).OrderByDescending(held => held.serial_number)];
                return;
            }
            channels[type].Clear();
        }
        PutInFront(type, page);
    }

    public bool AddOldMessagesIfNeeded(ChatType type, ChatMessage[] page)
    {
        if (channels.GetValueOrDefault(type) is not [_, ..] loaded)
            return false;
        var oldest = loaded.Min(message => message.serial_number);
        if (page.Any(message => message.serial_number >= oldest))
            return false;
        loaded.AddRange(page);
        return true;
    }

    public void AddNewMessages(ChatType type, ChatMessage[] messages, bool isPosted)
    {
        isMoveToBottom = isPosted;
        if (messages.Length == 0)
            return;
        // The board is fetched from the newest notice that is known, which would leave these out again.
        if (type == ChatType.guild_fixed)
            newestSerialNumbers[type] = messages.SetFixed().Max(message => message.serial_number);
        PutInFront(type, messages.SetWorldName());
    }

    public void RemoveMessages(ChatType type)
    {
        channels.GetValueOrDefault(type)?.Clear();
        newestSerialNumbers.Remove(type);
        ReadMarks.RemoveAll(mark => mark.key == type.ToSearchKey());
        StoredLists.Write(PlayerPrefsKeys.ChatSerialNumbers, ReadMarks);
    }

    public void UpdateTabBadge(ChatTabType tab) => Broker.Default.Publish(
        new UpdateTabBadge(tab, IsNewMessage(tab.ToChatType()).IsNew || IsNewMessage(tab.ToChatType(isFixed: true)).IsNew));

    // Lower than the newest that is loaded, once the server has begun to count anew.
    long NewestKnown(ChatType type) => Math.Max(GetCurrentSerialNumber(type), GetNewMessageSerialNumber(type));

    void PutInFront(ChatType type, ChatMessage[] messages)
    {
        if (channels.TryGetValue(type, out var loaded))
        {
            loaded.RemoveAll(held => messages.Any(message => message.serial_number == held.serial_number));
            loaded.InsertRange(0, messages);
        }
        if (type != ChatType.guild_fixed)
            type.SaveAlreadyReadMessageSerial(messages.Max(message => message.serial_number));
    }

    sealed class SerialInfo
    {
        public string key = "";
        public long serialNumber;
    }
}
