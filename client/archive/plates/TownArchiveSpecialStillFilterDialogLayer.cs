/*
 * Filters the released special stills by the characters they show, and offers the dialog in which
 * these are chosen. The dialog's count and the special still list both go through ExecuteFilter,
 * so a change to the rule reaches both.
 */
namespace Korvane.Town.Archive;

public static class SpecialStillFilterManager
{
    /// <summary>
    /// The number is passed to the filter list as the category and cast back in ExecuteFilter. Only
    /// Member yields a condition there; SpecialName yields null.
    /// </summary>
    public enum FilterType { SpecialName, Member }

    /// <summary>The special stills that have been released.</summary>
    public static IEnumerable<PhotoData> All =>
        MasterDataManager.Current.Photo.Where(photo => photo is { PhotoType: PhotoType.Special, IsValid: true });

    /// <summary>Those that show one of the chosen characters.</summary>
    public static IEnumerable<PhotoData> ExecuteFilter(FilterData filter) =>
        All.Where(filter.ToPredicate<PhotoData>((category, ids) =>
            (FilterType)category == FilterType.Member ? photo => ShowsAny(photo, ids) : null));

    /// <summary>
    /// One match is enough, so a still with characters 3 and 8 passes when only 8 is chosen. An
    /// empty choice matches nothing here.
    /// </summary>
    static bool ShowsAny(PhotoData photo, int[] characterIds) =>
        MasterDataManager.Current.PhotoRelatedCharacter.Any(row => row.PhotoId == photo.Id && characterIds.Contains(row.CharacterId));
}

/// <summary>Narrows the special stills to those with certain performers, and counts how many of these the player owns.</summary>
public sealed class TownArchiveSpecialStillFilterDialogLayer : FilterDialogLayer
{
    protected override void OnLayerAppearOnce()
    {
        filterList.AddCheckBoxFilter(
            [.. MasterDataManager.Current.Character.Where(row => row.IsOpenArchive)
                .Select(row => (row.Id, PerformerNames.WithoutTitle(row.Name)))],
            (int)SpecialStillFilterManager.FilterType.Member,
            LocalizationText.Get("menu.performers"));
        base.OnLayerAppearOnce();
    }

    protected override void Count(FilterData filter)
    {
        PhotoData[] passing = [.. SpecialStillFilterManager.ExecuteFilter(filter)];
        // Without an archive entity the comparison with true fails for each still, so the owned
        // count is 0 while the total stays right.
        var archive = EntityRepository.GetOrNull<ArchiveEntity>();
        possessionText.Format(passing.Count(photo => archive?.IsPossessionStill(photo.Id) == true), passing.Length);
    }
}
