/*
 * Picks one reason for an empty list and shows it as a title and a note. An unavailable guild chat
 * outranks waiting, so with both flags set the keys are chat.no_guild and chat.no_guild.note.
 */
namespace Pellox.Common.Chat;

/// <summary>Says why a list has nothing to show.</summary>
public sealed class EmptyMessage : Component
{
    public Text title = null!;
    public Text message = null!;

    public void Setup(bool isEnabled, bool isGuildChatUnavailable, bool isWaiting)
    {
        var reason = isGuildChatUnavailable ? "no_guild" : isWaiting ? "waiting" : "empty";
        title.SetLocalizationKey($"chat.{reason}");
        message.SetLocalizationKey($"chat.{reason}.note");
        Node.SetActive(isEnabled);
    }
}
