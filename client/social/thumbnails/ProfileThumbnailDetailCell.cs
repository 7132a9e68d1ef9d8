/*
 * Fills a list row with another player's profile, and with the role in the guild when the row is
 * given a guild member. The member overload fills the common part through the profile overload
 * first, then sets the role.
 */
namespace Pellox.Common;

/// <summary>Another player in a list: face, nickname, name, Presence, rank and last visit.</summary>
public sealed class ProfileThumbnailDetailCell : InfiniteGridCell
{
    public ProfileThumbnail profileThumbnail = null!;
    public ProfileEmblem profileEmblem = null!;
    public Text nameText = null!;
    public Text totalPowerText = null!;
    public Text rankText = null!;
    public Text lastLoginText = null!;
    public Node goLeaderIcon = null!;
    public Node goSubIcon = null!;

    public void Setup(IOtherPlayerProfile profile, GameMode gameMode)
    {
        profileThumbnail.SetupProfile(profile, gameMode);
        profileEmblem.SetupById(profile.EmblemId);
        nameText.Value = profile.PlayerName;
        totalPowerText.Set(profile.TotalPower);
        rankText.Set(profile.Rank);
        // A visit time that was never set would give a senseless age, so the text is left blank.
        lastLoginText.Value = profile.LastLoginAt.IsDefault() ? "" : TimeUtility.GetTimeAgoString(profile.LastLoginAt);
        // Clears both role icons, which the cell may still show from its last use.
        ShowRole(GuildMemberRoleType.member);
    }

    public void Setup(GuildGuildMemberDetail detail)
    {
        Setup(detail, GameMode.stage);
        // Must follow the common Setup, which sets the role back to plain member.
        ShowRole(detail.Role);
    }

    /// <summary>
    /// At most one icon is shown; a role other than these two hides both.
    /// </summary>
    void ShowRole(GuildMemberRoleType role)
    {
        goLeaderIcon.SetActive(role == GuildMemberRoleType.admin);
        goSubIcon.SetActive(role == GuildMemberRoleType.sub_admin);
    }
}
