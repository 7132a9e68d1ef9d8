/*
 * Fills the album widgets from the master tables when the page starts. The last character's stills
 * go to the album, those of the one before to the row, and the first movies to the cells, so the
 * tables need at least two characters and a movie per cell.
 */
using Korvane.Town.Archive;

namespace Pellox.Development;

/// <summary>Fills the album's widgets with samples, of which the last of each kind is still to be earned.</summary>
public sealed class GalleryAlbums : Component
{
    public ArchiveAlbumStillTab album = null!;
    public ArchiveSpecialStillCell row = null!;
    public List<ArchiveEventLiveDemoCell> shows = [];

    static MasterDataManager Tables => MasterDataManager.Current;

    protected override void OnStart()
    {
        var plates = PlatesOf(Tables.Character[^1]);
        album.Setup(plates, plates.Length, Tables.Character[^1].Name);
        row.UpdateCell(PlatesOf(Tables.Character[^2]), selectId: 0);
        // With three cells, 0 and 1 are unlocked, 2 is locked, and 0 also has the badge.
        foreach (var (index, show) in shows.Index())
            show.OnUpdateCell(new(index, index + 1, Tables.Movie[index].Name, IsUnlocked: index < shows.Count - 1, IsBadge: index == 0));
    }

    static ArchiveStillModel[] PlatesOf(CharacterData character)
    {
        var stills = Array.FindAll(Tables.Photo, photo => photo.PhotoType == PhotoType.Unit && photo.Character == character);
        // If no photo matches, the lambda doesn't run, so `stills[^1]` is not reached and the
        // result is empty.
        return [.. stills.Select(still => new ArchiveStillModel(still, IsPossession: still != stills[^1]))];
    }
}
