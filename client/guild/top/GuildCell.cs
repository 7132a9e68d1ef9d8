/*
 * Shows one suggested guild with its terms, and either a button to join or a mark that it has been
 * asked already. Setup keeps the guild's id, which OnClickRequest sends.
 */
namespace Korvane.Town.Guild;

public sealed class GuildCell : InfiniteGridCell
{
    public GuildThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text factsText = null!;
    public GuildTerms terms = null!;
    public MarqueeText inviteMessage = null!;
    public CommonPushButton requestButton = null!;
    public Node goRequested = null!;

    long guildId;

    public void Setup(GuildGuildSuggestion guild)
    {
        var info = guild.guild_info;
        guildId = info.guild_id;
        thumbnail.Setup(info, isButtonActive: true);
        nameText.Value = info.name;
        factsText.Format(info.guild_id, info.level, info.current_member_number, info.MaxMemberNumber);
        terms.Setup(info, guild.is_request_required, guild.min_deck_total_battle_point);
        // Escaped so that markup in a guild's message is shown as text and not acted on.
        inviteMessage.Set(RichText.Escape(guild.invite_message));
        inviteMessage.Play();
        requestButton.Node.SetActive(!guild.is_requested);
        // Both cases send the same request; only the label tells asking from joining at once.
        requestButton.LabelText = LocalizationText.Get(guild.is_request_required ? "guild.ask" : "guild.join");
        goRequested.SetActive(guild.is_requested);
    }

    public void OnClickRequest() =>
        this.Send(new GuildJoinRequest { guild_id = guildId }, onError: error => NoJoinedParts.TellIfAlreadyJoined(error, "GuildJoin"));
}
