/*
 * Models an avatar for a cell, clearing the normal talent type that the base constructor sets.
 */
namespace Pellox.Common;

public sealed class AvatarThumbnailCellModel : AvatarThumbnailModel, IAvatarThumbnailCell
{
    public AvatarThumbnailCellModel(IAvatar avatar, bool isInteractable) : base(avatar) =>
        (Avatar, SelectInfo, TalentType) = (avatar, new(isInteractable), null);

    public IAvatar Avatar { get; }
    public string Name => "";
}
