/*
 * Sorts and filters performers, borders, icons and nicknames for the selectors. Where some items
 * must come first, a last stable OrderBy on a pair of booleans groups them, with false ahead of
 * true, and the chosen order survives within each group. LedBy then puts the selected item in
 * front.
 */
namespace Korvane.Town.Profile;

/// <summary>The order and the filters of everything that dresses a card. The first sort type is always the time of getting it.</summary>
public static class ProfileSortFilter
{
    const int ByTime = 0;
    const int LimitedEvent = 1;

    /// <summary>
    /// An item without a performer fails the weapon test, so it drops out once such a filter
    /// applies.
    /// </summary>
    public static IEnumerable<T> OfWeapons<T>(this IEnumerable<T> items, FilterData filter, Func<T, SubUnitData?> unitOf) =>
        items.Where(filter.ToPredicate<T>((_, weapons) => item => unitOf(item) is { } unit && weapons.Contains((int)unit.WeaponType)));

    /// <summary>The chosen one leads, also if a filter has dropped it.</summary>
    public static T[] LedBy<T>(this IEnumerable<T> items, T? chosen) where T : class =>
        chosen is null ? [.. items] : [chosen, .. items.Where(item => item != chosen)];

    /// <summary>
    /// Equal readings are ordered by rising id in both directions.
    /// </summary>
    public static IEnumerable<ProfileUnitStillModel> ExecuteSort(IEnumerable<ProfileUnitStillModel> stills, SortData sort) => stills
        .OrderBySortOrder(sort.IsAscending, still => still.SubUnit.Character?.Phonetic ?? "", ReadingComparer.Instance)
        .ThenBy(still => still.SubUnit.Id);

    /// <summary>
    /// Sorted by anything but time, the first half of the key is equal for all, so the id decides.
    /// The grouping then overrides this: for character 7, borders bound to 7 lead, those bound to
    /// nobody follow, and those of character 9 come last. The direction never turns these groups
    /// round.
    /// </summary>
    public static IEnumerable<T> ExecuteFrameSort<T>(IEnumerable<T> borders, SortData sort, int characterId)
        where T : BorderModel => borders
        .OrderBySortOrder(sort.IsAscending, border => (sort.SortType == ByTime ? border.InsertedAt : default, border.Id))
        .OrderBy(border => (!border.IsSettable(characterId), !border.HasCharacterLimit));

    public static IEnumerable<ProfileIconData> ExecuteThumbnailSort(IEnumerable<ProfileIconData> icons, SortData sort)
    {
        // The time of getting an icon is stored with the player's own entry, not in the master
        // data, so it is looked up by id; an icon without an entry sorts with a null time.
        var owned = EntityRepository.Get<PlayerProfileEntity>().Icons;
        var ordered = sort.SortType == ByTime
            ? icons.OrderBySortOrder(sort.IsAscending, icon => owned.Find(own => own.profile_icon_id == icon.Id)?.InsertedAt)
            : icons.OrderBySortOrder(sort.IsAscending, icon => icon.Phonetic, ReadingComparer.Instance);
        return ordered.ThenBy(icon => icon.Id);
    }

    /// <summary>
    /// Only category 0 filters here, and other categories give no predicate. Within it 1 stands for
    /// limited_event and 0 for every other type.
    /// </summary>
    public static IEnumerable<ProfileEmblemModel> ExecuteFilter(IEnumerable<ProfileEmblemModel> emblems, FilterData filter) =>
        emblems.Where(filter.ToPredicate<ProfileEmblemModel>((category, kinds) => category != 0
            ? null
            : model => kinds.Contains(model.Emblem.EmblemType == ProfileEmblemType.limited_event ? LimitedEvent : 0)));

    // Each sort is stable, so the last one decides first.
    public static IEnumerable<ProfileEmblemModel> ExecuteSort(IEnumerable<ProfileEmblemModel> emblems, int[] selectedIds, SortData sort) =>
        emblems.OrderBy(model => model.Emblem.Id)
            .OrderBySortOrder(sort.IsAscending, model => model.InsertedAt)
            .OrderBySortOrder(sort.IsAscending, model => sort.SortType == ByTime ? "" : model.Emblem.Phonetic, ReadingComparer.Instance)
            .OrderBy(model => (!selectedIds.Contains(model.Emblem.Id), !model.HasEmblem));
}
