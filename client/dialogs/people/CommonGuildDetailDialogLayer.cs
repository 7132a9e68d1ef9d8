/*
 * Fills the card once from a guild detail response that its opener passes in, so nothing is
 * requested here. The view closes itself after its dialog has closed, and returns no answer.
 */
namespace Korvane.Common;

/// <summary>Another guild's card: its crest, size, leader and message.</summary>
public sealed class CommonGuildDetailDialogLayer : ViewLayer<CommonGuildDetailDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public GuildThumbnail guildThumbnail = null!;
    public Text nameText = null!;
    public Text levelText = null!;
    public Text memberCountText = null!;
    public ProfileThumbnail leaderThumbnail = null!;
    public Text leaderNameText = null!;
    public Text leaderRankText = null!;
    public Text messageText = null!;

    protected override void InitializeOnce()
    {
        // The opener must have set the response: the mark only quiets the compiler, and null would
        // throw on the next line.
        var detail = Properties.DetailResponse!;
        var (guild, leader) = (detail.GuildInfo, detail.AdminMember);
        guildThumbnail.SetupIcon(guild.icon_id, guild.icon_background_id);
        nameText.Set(guild.name);
        levelText.Set(guild.level);
        memberCountText.Format(guild.current_member_number, guild.MaxMemberNumber);
        leaderThumbnail.SetupProfile(leader);
        leaderNameText.Set(leader.name);
        leaderRankText.Set(leader.rank);
        messageText.Set(detail.GuildMessage);
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        dialog.Open();
    }
}
