namespace Korvane.Services;

static class ChatHandlers
{
    const int LargestPage = 100;

    /// <summary>
    /// The notice board comes with its guild. "All" is named last, for the menu's badge follows the last one. It tells of its own talk
    /// only: the other channels are never silent for long, and the player's words there are no news.
    /// </summary>
    public static ChatCheckNewMessageResponse Check(ChatCheckNewMessageRequest request, Call call) => new()
    {
        new_message_info_list = [..
            from asked in request.chat_types.Select(one => (ChatType)one.chat_type)
            from type in asked == ChatType.guild ? [ChatType.guild_fixed, asked] : new[] { asked }
            let newest = new ChatChannel(type, call).Messages.Select(message => message.serial_number).DefaultIfEmpty().Max()
            select new ChatNewMessageInfo { chat_type = (int)type, newest_serial_number = newest }],
    };

    public static ChatGetMessageResponse Get(ChatGetMessageRequest request, Call call) => new()
    {
        chat_type = request.chat_type,
        messages = [.. Heard((ChatType)request.chat_type, call)
            .Where(message => IsFromNewest(request) || message.serial_number <= request.start_serial_number)
            .Take(Math.Min(request.count, LargestPage))],
    };

    public static ChatPostMessageResponse Post(ChatPostMessageRequest request, Call call)
    {
        var (type, text) = ((ChatType)request.chat_type, request.stamp_id == 0 ? request.message.Trim() : "");
        var channel = new ChatChannel(type, call);
        if (type == ChatType.guild_fixed)
            call.Player.OwnGuild(atLeast: GuildMemberRoleType.sub_admin);
        if (request.stamp_id != 0 && call.Player.Quantity(ItemType.stamp, request.stamp_id) == 0)
            throw Refusal.Impossible($"The player has no stamp {request.stamp_id}.");
        if (request.stamp_id == 0 && (text is "" || text.Length > Tables.ChatSettings.First(row => row.ChatType == type).WordLimit))
            throw Refusal.Impossible("The message is empty or too long.");
        channel.Post(text, request.stamp_id);
        call.Player.Count(Goal.Greetings);
        return new() { chat_type = request.chat_type, messages = HeardSince(request.current_serial_number, type, call) };
    }

    public static ChatMessage[] HeardSince(long serialNumber, ChatType type, Call call) =>
        [.. Heard(type, call).Where(message => message.serial_number > serialNumber).Take(LargestPage)];

    // The newest of "All" that the client knows of is one of its own, and what has been said elsewhere since belongs on the page, too.
    // An older page begins just below a message, which is nobody's number there.
    static bool IsFromNewest(ChatGetMessageRequest request) => request.start_serial_number <= 0
        || (ChatType)request.chat_type == ChatType.all && ChatChannel.Of(request.start_serial_number) == ChatType.all;

    /// <summary>Newest first. "All" has its own talk and that of the other open channels.</summary>
    public static IEnumerable<ChatMessage> Heard(ChatType type, Call call)
    {
        ChatType[] channels = type == ChatType.all ? [ChatType.all, ChatType.world_group, ChatType.universal] : [type];
        return channels.SelectMany(channel => new ChatChannel(channel, call).Messages).OrderByDescending(message => message.serial_number);
    }
}
