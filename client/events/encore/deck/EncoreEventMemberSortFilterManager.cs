/*
 * Filters the units, sorts them by the chosen key and then puts the fallen behind the living.
 * OrderBy is stable, so that last step keeps the sorted order inside both groups. ExecuteSort
 * alone leaves the fallen among the rest.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>Orders and filters those who may play in the night.</summary>
public static class EncoreEventMemberSortFilterManager
{
    public enum SortType { Hp, Sp, TotalPower, Get, Period, Syllabary }

    public enum FilterType { Type, AvatarRarityMember }

    /// <summary>Whoever has fallen comes last.</summary>
    public static IEnumerable<GameEventEncoreEventUnit> ExecuteSortFilter(
        IEnumerable<GameEventEncoreEventUnit> units, FilterData filter, SortData sort) =>
        ExecuteSort(ExecuteFilter(units, filter), (SortType)sort.SortType, sort.IsAscending).OrderBy(unit => unit.IsDead);

    /// <summary>
    /// A unit without a WearableUnit or an Avatar is tested as 0, so it passes that category only
    /// if 0 is among the chosen values.
    /// </summary>
    public static IEnumerable<GameEventEncoreEventUnit> ExecuteFilter(IEnumerable<GameEventEncoreEventUnit> units, FilterData filter) =>
        units.Where(filter.ToPredicate<GameEventEncoreEventUnit>((category, values) => (FilterType)category switch
        {
            FilterType.Type => unit => values.Contains((int)(unit.WearableUnit?.UnitType ?? 0)),
            FilterType.AvatarRarityMember => unit => values.Contains((int)(unit.Avatar?.Rarity ?? 0)),
            _ => null,
        }));

    /// <summary>The other keys break ties in their order, all in the same direction.</summary>
    public static IEnumerable<GameEventEncoreEventUnit> ExecuteSort(
        IEnumerable<GameEventEncoreEventUnit> units, SortType first, bool isAscending)
    {
        // The chosen key stands here twice, which does no harm: its second turn comes only after a
        // tie on it. With TotalPower first, two units of equal power are told apart by Hp, then by
        // Sp, and so on.
        SortType[] keys = [first, .. Enum.GetValues<SortType>()];
        return units.OrderBySortOrder(isAscending, unit => unit, Comparer<GameEventEncoreEventUnit>.Create((one, other) =>
            keys.Select(key => Compare(key, one, other)).FirstOrDefault(order => order != 0)));
    }

    static int Compare(SortType key, GameEventEncoreEventUnit one, GameEventEncoreEventUnit other) => key switch
    {
        SortType.Hp => one.hp.CompareTo(other.hp),
        SortType.Sp => one.sp.CompareTo(other.sp),
        SortType.TotalPower => one.total_battle_point.CompareTo(other.total_battle_point),
        SortType.Get => one.InsertedAt.CompareTo(other.InsertedAt),
        SortType.Syllabary => ReadingComparer.Instance.Compare(ReadingOf(one), ReadingOf(other)),
        _ => 0,
    };

    /// <summary>
    /// A missing reading counts as the empty string, so the comparer gets no null.
    /// </summary>
    static string ReadingOf(GameEventEncoreEventUnit unit) => unit.WearableUnit?.Character?.Phonetic ?? "";
}
