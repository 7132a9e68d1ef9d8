namespace LinqEx;

/// <summary>The walks by index that lists, arrays and frozen lists share.</summary>
static class Searches
{
    public static int IndexWhere<T>(this IReadOnlyList<T> items, Func<T, bool> predicate, bool answers = true)
    {
        for (var i = 0; i < items.Count; i++)
        {
            if (predicate(items[i]) == answers)
                return i;
        }
        return -1;
    }

    public static int IndexOfKey<T, TKey>(this IReadOnlyList<T> items, Func<T, TKey> getKey, TKey key)
    {
        for (var i = 0; i < items.Count; i++)
        {
            if (EqualityComparer<TKey>.Default.Equals(getKey(items[i]), key))
                return i;
        }
        return -1;
    }

    public static int IndexOfValue<T>(this IReadOnlyList<T> items, T value, IEqualityComparer<T>? comparer)
    {
        comparer ??= EqualityComparer<T>.Default;
        for (var i = 0; i < items.Count; i++)
        {
            if (comparer.Equals(items[i], value))
                return i;
        }
        return -1;
    }

    public static T FirstWhere<T>(this IReadOnlyList<T> items, Func<T, bool> predicate) => items.IndexWhere(predicate) is >= 0 and var index
        ? items[index]
        : throw new InvalidOperationException($"Helpers.LinqEx.First[{typeof(T).Name}]");
}
