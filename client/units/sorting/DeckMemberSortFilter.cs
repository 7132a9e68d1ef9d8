/*
 * Splits the models into placed and waiting units, orders the placed ones by team and position,
 * and appends the waiting ones after filtering and sorting. The tests for the first four
 * categories and the sort keys come from MemberSortFilter; the state categories go to a
 * BattleStateFilter.
 */
using Korvane.Common.Filter;

namespace Korvane.Town.Member;

/// <summary>
/// Sorts and filters the units of one deck: those placed in it stay in front and are never filtered out. Its sheets are
/// "TownDeckMemberSortDialog" and "TownDeckMemberFilterDialog".
/// </summary>
public static class DeckMemberSortFilter
{
    /// <summary>
    /// The numbers are a contract: the first four are passed unchanged to MemberSortFilter.TestOf,
    /// and those from Buff on must follow the category order in BattleStateFilter.
    /// </summary>
    public enum FilterType
    {
        EquipmentUnitType, AvatarRarityMember, Awakened, ElementType, Buff, Debuff, Enhancement, Reduction, Special, SpecialPassive,
    }

    public interface IModel
    {
        /// <summary>Never an empty place.</summary>
        TeamUnit TeamUnit { get; }

        bool IsBonusUnit { get; }
    }

    public static IEnumerable<T> ExecuteSortFilter<T>(
        IReadOnlyList<T> models, FilterData filterData, SortData sortData, BattleStateFilter? battleStateFilter,
        bool enableBonusUnitDescending = false) where T : IModel
    {
        var placed = models.Where(model => !IsWaiting(model))
            .OrderBy(model => model.TeamUnit.TeamType).ThenBy(model => model.TeamUnit.TeamPosition);
        var all = placed.Concat(ExecuteSort(ExecuteFilter(models.Where(IsWaiting), filterData, battleStateFilter), sortData));
        // The sort is stable, so the order above survives within both groups, but a waiting bonus
        // unit now precedes a placed unit without a bonus.
        return enableBonusUnitDescending ? all.OrderByDescending(model => model.IsBonusUnit) : all;
    }

    public static IEnumerable<T> ExecuteFilter<T>(IEnumerable<T> models, FilterData filterData, BattleStateFilter? battleStateFilter)
        where T : IModel
    {
        // Buff is 4, so Debuff, 5, becomes offset 1 in the state filter. Without a state filter
        // these categories yield no test.
        var passes = filterData.ToPredicate((category, selected) => category < (int)FilterType.Buff
            ? MemberSortFilter.TestOf(category, selected)
            : battleStateFilter?.TestOf<IPlayerUnit>(category - (int)FilterType.Buff, selected, unit => unit.Character.avatar_id));
        return models.Where(model => !IsWaiting(model) || passes(model.TeamUnit.PlayerUnit!));
    }

    public static IEnumerable<T> ExecuteSort<T>(IEnumerable<T> models, SortData sortData) where T : IModel =>
        MemberSortFilter.OrderOf<T>(model => model.TeamUnit.PlayerUnit!).Sort(models, sortData);

    static bool IsWaiting<T>(T model) where T : IModel => model.TeamUnit.TeamType == TeamType.Waiting;
}
