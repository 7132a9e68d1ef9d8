namespace Korvane.Network.Models;

/// <summary>The gallery that the player chose for a character. It is kept in the settings.</summary>
public sealed class ArchiveCharacterGallery
{
    [Stored] int characterId;
    [Stored] int galleryId;

    public ArchiveCharacterGallery() { }

    public ArchiveCharacterGallery(int characterId, int galleryId) => (this.characterId, this.galleryId) = (characterId, galleryId);

    public int CharacterId => characterId;
    public int GalleryId => galleryId;
    public GalleryData? Gallery => field ??= MasterDataManager.Current.Gallery.FirstOrDefaultWithErrorLog(galleryId);
}
