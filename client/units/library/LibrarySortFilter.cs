/*
 * Narrows and orders the library entries by the player's choices. Neither method keeps state: the
 * library dialog filters first and sorts the result, and also runs the filter alone to count
 * matches. Categories and sort types arrive as numbers and are cast to the enums here, so the
 * numbering of the members matters.
 */
using Korvane.Common.Filter;

namespace Korvane.Town.Member.LibraryDialog;

/// <summary>Sorts and filters the Who's Who.</summary>
public static class LibrarySortFilter
{
    public enum SortType { Id, Syllabary, FragmentNum, Appearance }

    /// <summary>
    /// Buff and the members after it reach BattleStateFilter as their distance from Buff, so they
    /// must stay in order without gaps: Debuff is 3, and 3 - 2 gives 1.
    /// </summary>
    public enum FilterType { WeaponType, ElementType, Buff, Debuff, Enhancement, Reduction, Special, SpecialPassive }

    public static IEnumerable<MemberLibraryUnitModel> ExecuteFilter(
        IEnumerable<MemberLibraryUnitModel> models, FilterData filterData, BattleStateFilter? battleStateFilter) =>
        models.Where(filterData.ToPredicate((category, selected) => (FilterType)category switch
        {
            FilterType.WeaponType => model => selected.Contains((int)(model.AvatarData.WearableSubUnit?.WeaponType ?? 0)),
            FilterType.ElementType => model => selected.Contains((int)model.AvatarData.ElementType),
            _ => battleStateFilter?.TestOf<MemberLibraryUnitModel>(category - (int)FilterType.Buff, selected, model => model.AvatarData.Id),
        }));

    public static IEnumerable<MemberLibraryUnitModel> ExecuteSort(IEnumerable<MemberLibraryUnitModel> models, SortData sortData)
    {
        var isAscending = sortData.IsAscending;
        var ordered = (SortType)sortData.SortType switch
        {
            SortType.Id => models.OrderBySortOrder(isAscending, model => model.AvatarData.WearableSubUnitId),
            SortType.Syllabary =>
                models.OrderBySortOrder(isAscending, model => model.AvatarData.Character?.Phonetic ?? "", ReadingComparer.Instance),
            SortType.FragmentNum => models.OrderBySortOrder(isAscending, model => model.HasFragmentNum),
            SortType.Appearance => models.OrderBySortOrder(isAscending, model => model.AvatarData.StartAt),
            _ => null,
        };
        // Entries with equal keys stand by falling id, whichever direction was chosen. An unknown
        // sort type leaves ordered null and ends in Unsupported.
        return ordered?.ThenByDescending(model => model.AvatarData.WearableSubUnitId)
            ?? SortLabels.Unsupported<MemberLibraryUnitModel>(sortData.SortType);
    }
}
