/*
 * Filters fragment models with the rules for units and then sorts them by up to three keys: enough
 * for a slot, the chosen sort type, and a fixed tie-break.
 */
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>Fragments are filtered as units are. Those that are enough for a slot come first, whatever the order.</summary>
public static class BreedFragmentSortFilter
{
    /// <summary>
    /// SortData carries the type as a number that is cast to this enum, so the order of the members
    /// matters: Syllabary is 0 and Rarity is 1.
    /// </summary>
    public enum SortType { Syllabary, Rarity }

    public static IEnumerable<BreedFragmentModel> ExecuteSortFilter(
        IEnumerable<BreedFragmentModel> models, FilterData filterData, SortData sortData) =>
        ExecuteSort(UnitSortFilter.ExecuteFilter(models, filterData), sortData);

    public static IEnumerable<BreedFragmentModel> ExecuteSort(IEnumerable<BreedFragmentModel> models, SortData sortData)
    {
        // Tests Quantity and not RemainingQuantity, so filling slots does not move a kind out of
        // the leading group.
        var enoughFirst = models.OrderByDescending(model => model.Quantity >= BreedRecords.FragmentsPerSlot);
        var isDescending = !sortData.IsAscending;
        var ordered = (SortType)sortData.SortType switch
        {
            SortType.Syllabary => enoughFirst.CreateOrderedEnumerable(model => model.Phonetic, ReadingComparer.Instance, isDescending),
            SortType.Rarity => enoughFirst.CreateOrderedEnumerable(model => model.ThumbnailModel.AvatarRarity, null, isDescending),
            _ => null,
        };
        // Ties fall to the remaining amount, then rarity, then id, all descending even when the
        // chosen order ascends.
        if (ordered is not null)
            return ordered.ThenByDescending(model => (model.RemainingQuantity, model.ThumbnailModel.AvatarRarity, model.SubUnitId));
        // An unknown type is logged and gives an empty list, not an unsorted one.
        Log.Error($"【MemberSortFilter】非対応のソート: {sortData.SortType}");
        return [];
    }
}
