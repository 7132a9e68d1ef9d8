/*
 * Writes an avatar's rarity, title and name in one call, so that GuildRaidTab and MemberTab
 * present theirs alike.
 */
namespace Korvane.Town.LimitedBonus;

public sealed class BonusAvatarName : Component
{
    public AvatarRarityIcon rarityIcon = null!;
    public Text avatarTitleText = null!;
    public Text avatarNameText = null!;

    public void Setup(SubUnitAvatarData avatar)
    {
        rarityIcon.Setup(avatar.Rarity);
        avatarTitleText.Set(avatar.Title);
        avatarNameText.Set(avatar.Name);
    }
}
