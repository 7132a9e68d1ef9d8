/*
 * Prepares received messages for display in place: marks them as fixed, adds world names and
 * shortens invitations. Each method changes the message objects themselves and returns the same
 * list, so calls can be chained.
 */
namespace Korvane.Network.Apis;

public static class ChatMessageExtensions
{
    public static IReadOnlyList<ChatMessage> SetFixed(this IReadOnlyList<ChatMessage> messages)
    {
        foreach (var message in messages)
            message.SetFixedMessage();
        return messages;
    }

    public static ChatMessage[] SetWorldName(this ChatMessage[] messages)
    {
        // A world without master data gets an empty name, not null.
        foreach (var message in messages)
            message.WorldName = MasterDataManager.Current.World.FirstOrDefault(message.WorldId)?.Name ?? "";
        return messages;
    }

    /// <summary>Cuts the texts of room invitations, never within a character. A limit of 0 cuts nothing.</summary>
    public static IReadOnlyList<ChatMessage> SetInviteMessageShorter(this IReadOnlyList<ChatMessage> messages, int characterLimit)
    {
        foreach (var invite in messages.Where(message => message.HasRaidInviteInfo))
        {
            // Past this check the text is longer than the limit, so reading the character at that
            // index can't fail.
            if (characterLimit <= 0 || invite.message.Length <= characterLimit)
                continue;
            // The character at the limit is the first one cut. If it is the second half of a
            // surrogate pair, the cut moves back by one: a limit of 5 with a pair at 4 and 5 keeps
            // 4 characters.
            var length = char.IsLowSurrogate(invite.message[characterLimit]) ? characterLimit - 1 : characterLimit;
            // Overwrites the full text, so a second call works on the shortened one.
            invite.message = LocalizationText.Format("text_omit_format", invite.message[..length]);
        }
        return messages;
    }
}
