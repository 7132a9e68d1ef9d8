/*
 * Shows a model's thumbnail and badge in a grid cell. The optional custom part is not filled here:
 * the list passes it to its event after Setup.
 */
namespace Pellox.Common;

public sealed class CommonAvatarThumbnailCell : InfiniteGridCell
{
    public AvatarThumbnail avatarThumbnail = null!;
    public Node goBadge = null!;
    /// <summary>
    /// When null, the list raises no event for this cell.
    /// </summary>
    [Below] public CustomizeAvatarThumbnailCellBase? customizeAvatarThumbnail;

    public CustomizeAvatarThumbnailCellBase? CustomizeAvatarThumbnailCell => customizeAvatarThumbnail;

    public void Setup(ThumbnailModel model)
    {
        avatarThumbnail.Setup(model);
        goBadge.SetActive(model.IsBadge);
    }
}

/// <summary>What one screen adds to each cell of a <see cref="CommonAvatarThumbnailList"/>.</summary>
public abstract class CustomizeAvatarThumbnailCellBase : Component;
