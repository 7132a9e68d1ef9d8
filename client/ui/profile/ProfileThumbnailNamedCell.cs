/*
 * Fills a grid cell from a guild member: SetupProfile draws the icon and decides whether it can be
 * clicked, and of the two role icons at most one is on, neither for other roles.
 */
namespace Pellox.Common;

/// <summary>A member of a guild.</summary>
public sealed class ProfileThumbnailNamedCell : InfiniteGridCell
{
    public ProfileThumbnail thumbnail = null!;
    public Text nameText = null!;
    public Text rankText = null!;
    public Node goLeaderIcon = null!;
    public Node goSubIcon = null!;

    public void Setup(GuildGuildMember member)
    {
        thumbnail.SetupProfile(member);
        nameText.Value = member.name;
        rankText.Set(member.rank);
        goLeaderIcon.SetActive(member.Role == GuildMemberRoleType.admin);
        goSubIcon.SetActive(member.Role == GuildMemberRoleType.sub_admin);
    }
}
