/*
 * Filters owned units by the selected values of each category, then sorts them through a UnitOrder
 * built from their keys. The deck list reuses TestOf and OrderOf, so a change to a test or a key
 * here affects both lists.
 */
namespace Korvane.Town.Member;

/// <summary>Sorts and filters lists of owned units. Its sheets are "TownMemberSortDialog" and "TownMemberFilterDialog".</summary>
public static class MemberSortFilter
{
    public enum FilterType { WeaponType, AvatarRarityMember, Awakened, ElementType }

    public interface IModel
    {
        /// <summary>
        /// Filtering does not touch it when IgnoreFilter is set, but the sort keys read it without
        /// a null check, so a model without a unit must not reach a sort.
        /// </summary>
        IPlayerUnit? PlayerUnit { get; }

        /// <summary>It passes every filter.</summary>
        bool IgnoreFilter { get; }

        bool IsBonusUnit { get; }
    }

    public static IEnumerable<T> ExecuteSortFilter<T>(
        IEnumerable<T> defaultModels, FilterData filterData, SortData sortData, bool enableBonusUnitDescending = false) where T : IModel
    {
        var sorted = ExecuteSort(ExecuteFilter(defaultModels, filterData), sortData);
        // A stable sort: bonus units move to the front and both groups keep the order chosen by
        // the player.
        return enableBonusUnitDescending ? sorted.OrderByDescending(model => model.IsBonusUnit) : sorted;
    }

    public static IEnumerable<T> ExecuteFilter<T>(IEnumerable<T> models, FilterData filterData) where T : IModel
    {
        var passes = filterData.ToPredicate(TestOf);
        return models.Where(model => model.IgnoreFilter || passes(model.PlayerUnit!));
    }

    /// <summary>
    /// Sets IsRarityText, which the deck list leaves off, so the two can order the same units
    /// differently by rarity or reading.
    /// </summary>
    public static IEnumerable<T> ExecuteSort<T>(IEnumerable<T> models, SortData sortData) where T : IModel =>
        (OrderOf<T>(model => model.PlayerUnit!) with { IsRarityText = true }).Sort(models, sortData);

    internal static UnitOrder<T> OrderOf<T>(Func<T, IPlayerUnit> unitOf) => new(
        model => unitOf(model).Character.total_battle_point,
        model => unitOf(model).Avatar?.Rarity ?? 0,
        model => unitOf(model).Character.unit_id,
        model => unitOf(model).Character.InsertedAt,
        model => unitOf(model).Character.Character?.Phonetic ?? "");

    /// <summary>
    /// A missing avatar or unit counts as 0 and passes only if 0 is selected. Awakened compares 1
    /// for yes and 0 for no. A category outside the enum has no test.
    /// </summary>
    internal static Func<IPlayerUnit, bool>? TestOf(int category, int[] selected) => (FilterType)category switch
    {
        FilterType.WeaponType => unit => selected.Contains((int)(unit.Avatar?.WearableUnit?.WeaponType ?? 0)),
        FilterType.AvatarRarityMember => unit => selected.Contains((int)(unit.Avatar?.Rarity ?? 0)),
        FilterType.Awakened => unit => selected.Contains(unit.IsAwakenedOrLiteAwakened() ? 1 : 0),
        FilterType.ElementType => unit => selected.Contains((int)(unit.Avatar?.WearableUnit?.ElementType ?? 0)),
        _ => null,
    };
}
