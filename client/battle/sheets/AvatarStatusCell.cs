/*
 * Draws one status as a picture, a name, a description and a remaining count. The runtime type of
 * the status picks which of three pictures is used, and AvatarStatusContent calls Setup with the
 * entry at the cell's index.
 */
namespace Korvane.Town.Battle;

public sealed class AvatarStatusCell : InfiniteGridCell
{
    public UITextureLoader thumbnail = null!;
    public AvatarThumbnail avatarThumbnail = null!;
    public SkillIcon skillIcon = null!;
    public Text nameText = null!;
    public Text descriptionText = null!;
    public Text countText = null!;
    public string turnLocalizationKey = "";
    public string infiniteLocalizationKey = "";

    public void Setup(AvatarStatusBase status)
    {
        // All three pictures are switched on every call, so none stays from a status shown
        // earlier. A bonus without a ThumbnailModel gets no picture.
        thumbnail.Node.SetActive(status is AvatarStatus);
        avatarThumbnail.Node.SetActive(status is AvatarBonusStatus { ThumbnailModel: not null });
        skillIcon.Node.SetActive(status is AvatarLinkSkillStatus);
        if (status is AvatarStatus state)
            thumbnail.Show(PathType.StatusEffectThumbnail, state.UnitState.ResourceId);
        else if (status is AvatarBonusStatus { ThumbnailModel: { } face })
            avatarThumbnail.Setup(face);
        else if (status is AvatarLinkSkillStatus link)
            skillIcon.Setup(SkillIcon.Type.LinkSkill, link.LinkSkillId);

        (nameText.Value, descriptionText.Value) = (status.Name, status.Description);
        countText.Value = status.IsInfiniteEffect
            ? LocalizationText.Get(infiniteLocalizationKey)
            : LocalizationText.Format(turnLocalizationKey, status.RemainingActionCount);
    }
}
