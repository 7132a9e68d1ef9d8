namespace Thandry.Services.Core;

/// <summary>Applies the player's stored choices to a list.</summary>
public static class SortFilterExtensions
{
    public static IOrderedEnumerable<T> OrderBySortOrder<T, TKey>(
        this IEnumerable<T> models, bool isAscending, Func<T, TKey> key, IComparer<TKey>? comparer = null) =>
        isAscending ? models.OrderBy(key, comparer) : models.OrderByDescending(key, comparer);

    /// <summary>One test for each category in which something is selected.</summary>
    /// <param name="testOf">Makes the test from a category's index and its selection; none for a category that the list ignores.</param>
    public static Func<T, bool> ToPredicate<T>(this FilterData filter, Func<int, int[], Func<T, bool>?> testOf)
    {
        Func<T, bool>[] tests = [.. filter.Infos
            .Select(info => info.EnableFilters is [_, ..] selected ? testOf(info.CategoryIndex, selected) : null)
            .OfType<Func<T, bool>>()];
        return model =>
        {
            foreach (var test in tests)
            {
                if (!test(model))
                    return false;
            }
            return true;
        };
    }
}
