/*
 * Lets the player try units in a panel and stores the last one chosen when the panel closes. Open
 * loads the character's galleries and present choice, Choose changes only the field and the list,
 * and Close writes to ArchiveEntity and raises OnChanged if the choice differs.
 */
namespace Korvane.Town.Archive;

/// <summary>The panel that chooses in which unit a character appears. The choice is kept on the device when it closes.</summary>
public sealed class ArchiveGalleryChoice : Component
{
    public CommonAvatarThumbnailList thumbnailList = null!;
    public CommonPushButton thumbnailListCloseButton = null!;

    GalleryData[] galleries = [];
    GalleryData? chosen;
    int characterId;

    public LayoutEvent OnChanged { get; } = new();

    public void Open(int characterId)
    {
        this.characterId = characterId;
        (galleries, chosen) = (UnitGalleryModel.GalleriesOf(characterId), UnitGalleryModel.GetSelectGallery(characterId));
        Node.SetActive(true);
        thumbnailList.ShowGalleries(galleries, chosen?.SubUnitId ?? 0);
    }

    public void Close()
    {
        Node.SetActive(false);
        // Closing without a change writes nothing and raises no event.
        if (chosen is null || chosen == UnitGalleryModel.GetSelectGallery(characterId))
            return;
        EntityRepository.Get<ArchiveEntity>().UpdateCharacterGallery(characterId, chosen.Id);
        // Raised after the update, so that listeners who ask for the selected gallery get the new
        // one.
        OnChanged.Invoke();
    }

    protected override void OnCreated()
    {
        thumbnailListCloseButton.OnClickUp.AddListener(Close);
        this.WhileShown<AvatarThumbnailClickMessage>(Broker.Default, message => Choose(message.SubUnitId));
    }

    void Choose(int subUnitId)
    {
        var gallery = galleries.First(row => row.SubUnitId == subUnitId);
        // The default unit can be chosen even if it was never opened; for any other unopened one a
        // toast appears and the choice stays.
        if (gallery.IsDefault || UnitGalleryModel.IsEverOpened(subUnitId))
            thumbnailList.ShowGalleries(galleries, (chosen = gallery).SubUnitId);
        else
            this.ShowLocalizedToast("UnitNotEverOpenedMessage");
    }
}
