/*
 * Looks up a character's gallery rows in the master data, finds the one to show, and draws such
 * rows as thumbnails. ShowGalleries keeps the order of the array it is given, so the sorting done
 * by GalleriesOf carries over to the screen.
 */
namespace Korvane.Town.Archive;

/// <summary>The units in which one character can appear in the Scrapbook.</summary>
public static class UnitGalleryModel
{
    /// <summary>The usual one first.</summary>
    public static GalleryData[] GalleriesOf(int characterId) =>
        [.. MasterDataManager.Current.Gallery.FromCharacterId(characterId).OrderBy(gallery => (!gallery.IsDefault, gallery.SubUnitId))];

    /// <summary>
    /// The player's own pick wins. Without one the default row is taken, and a character without a
    /// default row gives null.
    /// </summary>
    public static GalleryData? GetSelectGallery(int characterId) =>
        EntityRepository.Get<ArchiveEntity>().GetSelectCharacterGallery(characterId)?.Gallery
        ?? MasterDataManager.Current.Gallery.FromCharacterId(characterId).FirstOrDefault(gallery => gallery.IsDefault);

    public static bool IsEverOpened(int subUnitId) => EntityRepository.Get<PlayerSubUnitFragmentEntity>().IsEverOpenedSubUnit(subUnitId);

    /// <summary>
    /// Units that were never opened stay in the list but are greyed out.
    /// </summary>
    public static void ShowGalleries(this CommonAvatarThumbnailList list, GalleryData[] galleries, int chosenSubUnitId) => list.Setup(
        galleries.Length,
        index => new ThumbnailModel
        {
            UnitId = galleries[index].SubUnitId,
            SelectInfo = new(galleries[index].SubUnitId == chosenSubUnitId, isGrayout: !IsEverOpened(galleries[index].SubUnitId)),
        },
        galleries.Length,
        isResetScrollPosition: false);
}
