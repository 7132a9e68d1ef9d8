/*
 * Filters and sorts models that supply their values directly instead of through an owned unit.
 * Weapon and rarity come from the thumbnail, and the ordering is left to the UnitOrder that the
 * unit lists share.
 */
namespace Korvane.Town.Member;

/// <summary>Sorts and filters lists whose models carry their own portrait and values.</summary>
public static class UnitSortFilter
{
    public enum FilterType { WeaponType, Rarity }

    public interface IModel
    {
        string Phonetic { get; }
        int TotalBattlePoint { get; }
        DateTimeOffset InsertedAt { get; }
        ThumbnailModel ThumbnailModel { get; }
    }

    public static IEnumerable<T> ExecuteSortFilter<T>(IEnumerable<T> models, FilterData filterData, SortData sortData) where T : IModel =>
        ExecuteSort(ExecuteFilter(models, filterData), sortData);

    public static IEnumerable<T> ExecuteFilter<T>(IEnumerable<T> models, FilterData filterData) where T : IModel =>
        models.Where(filterData.ToPredicate<T>((category, selected) => (FilterType)category switch
        {
            // A thumbnail without a weapon type counts as 0, so a selection of 1 and 3 leaves it
            // out.
            FilterType.WeaponType => model => selected.Contains((int)(model.ThumbnailModel.WeaponType ?? 0)),
            FilterType.Rarity => model => selected.Contains((int)(model.ThumbnailModel.AvatarRarity ?? 0)),
            _ => null,
        }));

    /// <summary>
    /// Here the last tie goes to the later InsertedAt, whatever the player's direction: two models
    /// equal in power, rarity and unit id show the newer first. Sorting by Get has InsertedAt as
    /// its first key and does not use this setting.
    /// </summary>
    public static IEnumerable<T> ExecuteSort<T>(IEnumerable<T> models, SortData sortData) where T : IModel =>
        new UnitOrder<T>(
            model => model.TotalBattlePoint,
            model => model.ThumbnailModel.AvatarRarity ?? 0,
            model => model.ThumbnailModel.UnitId,
            model => model.InsertedAt,
            model => model.Phonetic)
        { IsNewestFirst = true }.Sort(models, sortData);
}
