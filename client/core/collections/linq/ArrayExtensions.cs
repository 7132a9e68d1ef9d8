namespace LinqEx;

/// <summary>The array's share of <see cref="ListExtensions"/>, whose members for read-only lists take arrays as well.</summary>
public static class ArrayExtensions
{
    public static bool All<T>(this T[] array, Func<T, bool> predicate) => array.IndexWhere(predicate, answers: false) < 0;

    public static bool Any<T>(this T[] array, Func<T, bool> predicate) => array.IndexWhere(predicate) >= 0;

    public static T First<T>(this T[] array, Func<T, bool> where) => array.FirstWhere(where);

    public static T? FirstOrDefault<T>(this T[] array, Func<T, bool> where) => array.AtOrDefault(array.IndexWhere(where));

    public static bool Contains<T>(this T[] array, T value, IEqualityComparer<T>? comparer = null) =>
        array.IndexOfValue(value, comparer) >= 0;

    public static T? FindEquals<T, TKey>(this T[] array, Func<T, TKey> generateKey, TKey key) =>
        array.AtOrDefault(array.IndexOfKey(generateKey, key));

    public static IList<T> Swap<T>(this IList<T> list, int indexA, int indexB)
    {
        (list[indexA], list[indexB]) = (list[indexB], list[indexA]);
        return list;
    }

    /// <summary>Into the given list, emptied first, or into a pooled one.</summary>
    public static List<T> ToList<T>(this T[] array, List<T>? list = null)
    {
        list = ListPool<T>.RentIfNeeded(list, array.Length);
        list.AddRange(array);
        return list;
    }
}
