/*
 * Builds chat requests from typed arguments. The constructors turn enums into numbers and attach a
 * serial number, so callers needn't look it up. Those that check their chat type or tab log an
 * error and return early, which still leaves an object with its default fields; the caller gets no
 * exception.
 */
using Pellox.Common.Chat;

namespace Korvane.Network.Apis;

public partial class ChatGetMessageRequest
{
    /// <summary>
    /// A marker, not a position: the constructor swaps it for a real serial number.
    /// </summary>
    public const long FromNewest = -1;

    /// <summary>
    /// Needed because a declared constructor removes the implicit one without parameters.
    /// </summary>
    public ChatGetMessageRequest() { }

    public ChatGetMessageRequest(ChatType type, int count, long startSerialNumber = FromNewest)
    {
        // guild_fixed isn't a supported tab type but can still be fetched, so it is let through
        // here.
        if (!type.IsSupportTabType() && type != ChatType.guild_fixed)
        {
            Log.Error($"対応していないチャット種別です。=> {type}");
            return;
        }
        (chat_type, this.count, start_serial_number) = ((int)type, count, startSerialNumber);
        // An explicit start is kept as given; the lookup below is for FromNewest alone.
        if (startSerialNumber != FromNewest)
            return;
        // The stored newest number wins if it is above 0: 120 is used as it is. Without a chat
        // entity, or with 0, the current serial number of the type steps in.
        var newest = EntityRepository.GetOrNull<ChatEntity>()?.GetNewMessageSerialNumber(type) ?? 0;
        start_serial_number = newest > 0 ? newest : type.CurrentSerialNumber();
    }
}

public partial class ChatPostMessageRequest
{
    public ChatPostMessageRequest() { }

    /// <summary>A stamp goes without text.</summary>
    public ChatPostMessageRequest(ChatTabType tab, bool isFixed, string text, int stampId)
    {
        // Catches numbers cast to the enum that match no declared tab.
        if (!Enum.IsDefined(tab))
        {
            Log.Error($"投稿に対応していないチャットタブ種別 またはチャット種別です。=> {tab}, {ChatType.world_group}");
            return;
        }
        // The type depends on both tab and fixed flag, and the serial number must belong to that
        // same type, so it is resolved first. With stamp 7, the text "hi" goes out as empty.
        var type = tab.ToChatType(isFixed);
        (chat_type, current_serial_number) = ((int)type, type.CurrentSerialNumber());
        (message, stamp_id) = (stampId == 0 ? text : "", stampId);
    }
}

public partial class ChatInviteGameEventRoomRequest
{
    public ChatInviteGameEventRoomRequest() { }

    public ChatInviteGameEventRoomRequest(ChatTabType tab, RaidType raidType, long roomId, int roomKey, string text)
    {
        // Raid rooms can be announced in these three tabs; another tab leaves room and message
        // unset.
        if (tab is not (ChatTabType.World or ChatTabType.All or ChatTabType.RaidEventUniversal))
        {
            Log.Error($"投稿に対応していないチャットタブ種別 またはチャット種別です。=> {tab}, {ChatType.universal}");
            return;
        }
        var type = tab.ToChatType();
        (chat_type, current_serial_number) = ((int)type, type.CurrentSerialNumber());
        (message, raid_type, room_id, room_key) = (text, (int)raidType, roomId, roomKey);
    }
}

public partial class ChatInviteGuildRequest
{
    public ChatInviteGuildRequest() { }

    /// <summary>
    /// Takes no tab, because the invitation goes to ChatType.all whatever the language.
    /// </summary>
    public ChatInviteGuildRequest(LanguageType languageType) =>
        (chat_type, current_serial_number, language) = ((int)ChatType.all, ChatType.all.CurrentSerialNumber(), (int)languageType);
}

public partial class ChatCheckNewMessageRequestChatTypes
{
    public ChatCheckNewMessageRequestChatTypes() { }

    /// <summary>
    /// Takes the serial number from the caller, who must pass the one that belongs to this type.
    /// </summary>
    public ChatCheckNewMessageRequestChatTypes(ChatType type, long serialNumber) =>
        (chat_type, current_serial_number) = ((int)type, serialNumber);
}
