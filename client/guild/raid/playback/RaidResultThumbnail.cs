/*
 * Shows one unit's share of a turn, with its damage counting up from 0 to the score over the set
 * duration.
 */
namespace Korvane.Town.Guild.GuildRaid;

public sealed class RaidResultThumbnail : Component
{
    public AvatarThumbnail avatarThumbnail = null!;
    public Text pvText = null!;
    public Node goCritical = null!;
    public float duration = 0.7f;

    public void Setup(IPlayerUnit unit, long score, bool isCritical)
    {
        avatarThumbnail.Setup(new AvatarThumbnailModel(unit));
        goCritical.SetActive(isCritical);
        Tweens.To(this, () => 0L, value => pvText.Set(value), score, duration);
    }
}
