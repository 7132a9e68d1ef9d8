namespace Korvane.Town.Archive;

public readonly record struct AlbumStillOnSelectMessage(PhotoData Still);

public sealed class ArchiveAlbumStillCell : InfiniteGridCell
{
    public CommonPushButton selectButton = null!;
    public CommonBadge badge = null!;
    public UITextureLoader textureLoader = null!;

    PhotoData still = null!;

    public void UpdateCell(PhotoData still, bool isSelected)
    {
        this.still = still;
        badge.SetActive(ArchiveBadgeManager.IsStillBadgeInfoList(still.Id));
        selectButton.SetStateOn(isSelected, isIgnoreEvent: true);
        textureLoader.Show(PathType.StillThumbnail, still.ResourceId);
    }

    protected override void OnCreated() =>
        selectButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new AlbumStillOnSelectMessage(still)));
}
