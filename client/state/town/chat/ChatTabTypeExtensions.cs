/*
 * Maps a chat tab to the channel it shows and tells whether the guild tab is closed to the player.
 */
namespace Pellox.Common.Chat;

public static class ChatTabTypeExtensions
{
    /// <summary>
    /// The fixed flag matters for the guild tab alone; the other tabs give the same channel with or
    /// without it. An unknown tab is reported and treated as world chat.
    /// </summary>
    public static ChatType ToChatType(this ChatTabType tab, bool isFixed = false) => tab switch
    {
        ChatTabType.World => ChatType.world_group,
        ChatTabType.All => ChatType.all,
        ChatTabType.RaidEventUniversal => ChatType.universal,
        ChatTabType.Guild => isFixed ? ChatType.guild_fixed : ChatType.guild,
        _ => DataFault.Report<ChatType?>($"ChatTypeに対応していないChatTabTypeです。{tab}") ?? ChatType.world_group,
    };

    /// <summary>
    /// Comparing with true makes a missing guild entity count as not having joined.
    /// </summary>
    public static bool IsGuildChatUnavailable(this ChatTabType tab) =>
        tab == ChatTabType.Guild && EntityRepository.GetOrNull<GuildEntity>()?.IsGuildJoined != true;
}
