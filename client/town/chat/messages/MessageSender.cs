/*
 * Fills the head of a message from its sender type, showing either the guild's crest or the
 * player's face and origin. Each Setup switches all three nodes, so a reused cell keeps nothing
 * visible from its last message.
 */
namespace Pellox.Common.Chat;

/// <summary>Who speaks: a player with face, nickname and harbour, or a guild with its crest.</summary>
public sealed class MessageSender : Component
{
    public ProfileThumbnail playerThumbnail = null!;
    public GuildThumbnail guildThumbnail = null!;
    public Text playerName = null!;
    public Text origin = null!;

    public void Setup(ChatMessage model)
    {
        var isGuild = model.SenderType == SenderType.Guild;
        playerName.Value = model.PlayerName;
        guildThumbnail.Node.SetActive(isGuild);
        playerThumbnail.Node.SetActive(!isGuild);
        origin.Node.SetActive(!isGuild);
        if (isGuild)
        {
            guildThumbnail.Setup(model.sender, isButtonActive: false);
            return;
        }
        playerThumbnail.IsFromChat = true;
        playerThumbnail.SetupProfile(model);
        // Without a row for the emblem, the world name stands alone.
        origin.Value = MasterDataManager.Current.ProfileEmblem.FirstOrDefault(model.EmblemId) is { } emblem
            ? LocalizationText.Format("chat.origin", emblem.Name, model.WorldName)
            : model.WorldName;
    }
}
