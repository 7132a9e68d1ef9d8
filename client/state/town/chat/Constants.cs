namespace Pellox.Common.Chat;

public static class Constants
{
    public const long EmptySerialNumber = 0;
    public const int OneTimeLoadCount = 100;

    /// <summary>The tabs that carry a pane of pinned messages, with the channel of those.</summary>
    public static readonly IReadOnlyDictionary<ChatTabType, ChatType> SupportFixedMessageTabs =
        new Dictionary<ChatTabType, ChatType> { [ChatTabType.Guild] = ChatType.guild_fixed };
}
