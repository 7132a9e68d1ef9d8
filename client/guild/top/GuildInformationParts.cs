/*
 * Fills in a guild's name, crest, level, experience and members, from either the viewer's own
 * guild or a fetched detail. Both public ways end in the private Setup when full information is at
 * hand; for the own guild without GuildInfo, only the name, id and crest are filled and the
 * experience reads 0.
 */
namespace Korvane.Town.Guild;

/// <summary>A guild at a glance.</summary>
public sealed class GuildInformationParts : Component
{
    public GuildThumbnail guildThumbnail = null!;
    public Text nameText = null!;
    public Text idText = null!;
    public Text levelText = null!;
    public Text expText = null!;
    public Gauge expSlider = null!;
    public Text leaderNameText = null!;
    public Text memberCountText = null!;
    public Text messageText = null!;

    public void SetupMyGuild()
    {
        var entity = GuildUtility.MyGuild;
        // Sets the texts visible as well as hidden, so that a later call with GuildInfo present
        // brings them back.
        foreach (var text in (Text[])[leaderNameText, memberCountText, levelText, messageText])
            text.Node.SetActive(entity.GuildInfo is not null);
        if (entity.GuildInfo is { } info)
        {
            Setup(info, entity.LeaderName, entity.Message);
            return;
        }
        ShowName(entity.Guild.name, entity.Guild.guild_id, entity.Guild.icon_id, entity.Guild.icon_background_id);
        expText.Format(0, 0);
        expSlider.Value = 0;
    }

    /// <summary>
    /// The leader is the first member with the admin role; if there is none, the name is left
    /// empty.
    /// </summary>
    public void Setup(GuildDetailResponse detail) => Setup(
        detail.guild,
        detail.guild_members.FirstWith(member => member.Role, GuildMemberRoleType.admin)?.name ?? "",
        detail.join_settings.invite_message);

    void Setup(GuildGuildInfo info, string leaderName, string message)
    {
        ShowName(info.name, info.guild_id, info.icon_id, info.icon_background_id);
        var (floor, next) = (info.GuildLevel?.TotalNeededExp ?? 0, info.NextNeededExp);
        levelText.Set(info.level);
        expText.Format(info.exp, next);
        // The bar covers the current level only: with floor 100, next 300 and exp 150 it is 50 /
        // 200 = 0.25. At or past next it is simply full. The cast comes before the division, which
        // would otherwise drop the fraction.
        expSlider.Value = info.exp >= next ? 1 : (float)(info.exp - floor) / (next - floor);
        memberCountText.Format(info.current_member_number, info.MaxMemberNumber);
        leaderNameText.Value = leaderName;
        messageText.Value = message is "" ? LocalizationText.Get("guild.message.none") : message;
    }

    void ShowName(string name, long id, int iconId, int backgroundId)
    {
        nameText.Value = name;
        idText.Set(id);
        guildThumbnail.SetupIcon(iconId, backgroundId, isResumeReload: false, isFadeAnimation: false);
    }
}
