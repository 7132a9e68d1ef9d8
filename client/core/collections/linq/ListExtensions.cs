namespace LinqEx;

/// <summary>
/// Questions and edits that walk a list by index and allocate nothing. Import the namespace only where that matters, and below the
/// file's own namespace line so that it wins over the base library: its <c>ToList</c> answers a pooled list.
/// </summary>
public static partial class ListExtensions
{
    public static bool Any<T>(this List<T> list) => list.Count > 0;

    public static bool Any<T>(this List<T> list, Func<T, bool> where) => list.IndexWhere(where) >= 0;

    public static bool AnyEquals<T, TKey>(this List<T> list, Func<T, TKey> getKey, TKey key) => list.IndexOfKey(getKey, key) >= 0;

    public static T? AtOrDefault<T>(this IReadOnlyList<T> list, int index) => index >= 0 && index < list.Count ? list[index] : default;

    public static int Count<T>(this List<T> list, Func<T, bool> where) => StackEnumerableExtension.Count(list.WhereEx(where));

    public static T First<T>(this List<T> list, Func<T, bool> where) => list.FirstWhere(where);

    public static T? FirstOrDefault<T>(this List<T> list, Func<T, bool> where) => list.AtOrDefault(list.IndexWhere(where));

    public static T Last<T>(this List<T> list) => list[^1];

    public static T? FindEquals<T, TKey>(this List<T> list, Func<T, TKey> generateKey, TKey key) =>
        list.AtOrDefault(list.IndexOfKey(generateKey, key));

    /// <summary>The earliest of the smallest.</summary>
    public static T? MinBy<T, TKey>(this List<T> list, Func<T, TKey> key)
    {
        if (list.Count < 2)
            return list.AtOrDefault(0);
        var (least, leastKey) = (list[0], key(list[0]));
        for (var i = 1; i < list.Count; i++)
        {
            var candidate = key(list[i]);
            if (Comparer<TKey>.Default.Compare(candidate, leastKey) < 0)
                (least, leastKey) = (list[i], candidate);
        }
        return least;
    }

    public static T RandomChoice<T>(this IReadOnlyList<T> list) => list[Random.Shared.Next(list.Count)];

    public static StackEnumerable<IReadOnlyList<T>, T> WhereEx<T>(this IReadOnlyList<T> list, Func<T, bool> condition) =>
        new(list, new(static (items, index) => items[index], static items => items.Count, condition));

    // A result list that is given is emptied first; one that is not is rented, and may be given back with Dispose.
    public static List<T> ListWhere<T>(this List<T> list, Func<T, bool> where, List<T>? result = null) =>
        list.WhereEx(where).ToNonAllocList(ListPool<T>.RentIfNeeded(result, list.Count));

    public static List<TResult> ListSelected<T, TResult>(this List<T> list, Func<T, TResult> selector, List<TResult>? result = null)
    {
        result = ListPool<TResult>.RentIfNeeded(result, list.Count);
        foreach (var element in list)
            result.Add(selector(element));
        return result;
    }

    /// <summary>Also gives the source list back to the pool.</summary>
    public static List<TResult> PopListSelected<T, TResult>(this List<T> list, Func<T, TResult> selector, List<TResult>? result = null)
    {
        result = list.ListSelected(selector, result);
        list.Dispose();
        return result;
    }

    /// <summary>Valid until the next call for this element type; it is not given back.</summary>
    public static List<T> ToSharedListWhere<T>(this List<T> list, Func<T, bool> where) => list.ListWhere(where, SharedList<T>.List);

    public static List<T> ToList<T>(this List<T> source, List<T>? destination = null) =>
        ListPool<T>.RentIfNeeded(destination, source.Count).Append(source);

    public static void Dispose<T>(this List<T> list) => ListPool<T>.Return(list);

    public static DisposableList<T> Disposable<T>(this List<T> list) => new(list);

    // These allocate.
    public static string Join<T>(this List<T> list, string separator) => string.Join(separator, list);

    public static IEnumerable<T> OrderBy<T>(this IReadOnlyList<T> list) => list.Order();

    public static IEnumerable<T> Distinct<T, TKey>(this IEnumerable<T> source, Func<T, TKey> selector) => source.DistinctBy(selector);

    /// <summary>The elements that are in exactly one of the lists.</summary>
    public static IEnumerable<T> ExclusiveDisjunction<T>(this List<T> list1, List<T> list2) =>
        list1.Except(list2).Concat(list2.Except(list1));

    /// <summary>All orderings. Equal elements count as one, which makes the orderings shorter.</summary>
    public static IEnumerable<T[]> Permutation<T>(this IReadOnlyList<T> list) => list.Count == 1
        ? [[list[0]]]
        : list.SelectMany(first => list.Except([first]).ToArray().Permutation(), static T[] (first, rest) => [first, .. rest]);
}

public static class QueueExtensions
{
    public static bool Any<T>(this Queue<T> queue) => queue.Count > 0;
}
