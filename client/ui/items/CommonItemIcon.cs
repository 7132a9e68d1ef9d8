namespace Pellox.Common;

/// <summary>An item's bare picture, as beside a price.</summary>
public sealed class CommonItemIcon : Component
{
    public UITextureLoader textureLoader = null!;

    public void Setup(ItemType itemType, int itemId, bool isResumeReload = true) =>
        textureLoader.Show(PathType.ItemMiniThumbnail, itemType.ToThumbnailId(itemId), isResumeReload);
}
