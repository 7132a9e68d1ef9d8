/*
 * Fills a request for new messages with the chats to ask about. ToActiveTypes and ToGuild choose
 * the types, and AskFor pairs each with its current serial number.
 */
using Pellox.Common.Chat;

namespace Korvane.Network.Apis;

public static class ChatCheckNewMessageRequestExtensions
{
    /// <summary>
    /// A missing guild entity counts as not joined, and ToGuild then asks for no chat.
    /// </summary>
    static ChatType[] GuildChannel => EntityRepository.Get<GuildEntity>()?.IsGuildJoined == true ? [ChatType.guild] : [];

    /// <summary>
    /// Evaluated on each call, so the channel comes and goes with the raid periods.
    /// </summary>
    static ChatType[] RaidChannel => MasterDataManager.Current.RaidBoss.Any(boss => boss.IsWithinPeriod) ? [ChatType.universal] : [];

    /// <summary>Asks for every channel that the player can see now.</summary>
    public static ChatCheckNewMessageRequest ToActiveTypes(this ChatCheckNewMessageRequest request) =>
        request.AskFor([ChatType.world_group, ChatType.all, .. RaidChannel, .. GuildChannel]);

    public static ChatCheckNewMessageRequest ToGuild(this ChatCheckNewMessageRequest request) => request.AskFor(GuildChannel);

    static ChatCheckNewMessageRequest AskFor(this ChatCheckNewMessageRequest request, ChatType[] types)
    {
        // Replaces earlier chat types instead of adding to them; the same request is returned for
        // chaining.
        request.chat_types = [.. types.Select(type => new ChatCheckNewMessageRequestChatTypes(type, type.CurrentSerialNumber()))];
        return request;
    }
}
