namespace LinqEx;

// These change the list in place, and most answer it for chaining.
public static partial class ListExtensions
{
    /// <param name="index">Counts from the end if negative.</param>
    public static T Pop<T>(this List<T> list, int index = -1)
    {
        if (index < 0)
            index += list.Count;
        var element = list[index];
        list.RemoveAt(index);
        return element;
    }

    /// <summary>
    /// Treats the list as a window of <paramref name="count"/> elements: the item comes in at the back, the
    /// front one out.
    /// </summary>
    public static T Extrude<T>(this List<T> list, int count, T item)
    {
        while (list.Count > count)
            list.RemoveAt(0);
        while (list.Count <= count)
            list.Add(item);
        return list.Pop(0);
    }

    /// <summary>Keeps what satisfies <paramref name="where"/>.</summary>
    public static List<T> Filter<T>(this List<T> list, Func<T, bool> where)
    {
        var kept = 0;
        for (var i = 0; i < list.Count; i++)
        {
            if (where(list[i]))
                list[kept++] = list[i];
        }
        list.RemoveRange(kept, list.Count - kept);
        return list;
    }

    public static List<T> ReplaceAll<T>(this List<T> list, Func<T, T> replace)
    {
        for (var i = 0; i < list.Count; i++)
            list[i] = replace(list[i]);
        return list;
    }

    /// <summary>Not stable.</summary>
    public static List<T> Sorted<T>(this List<T> list, IComparer<T>? comparer = null)
    {
        list.Sort(comparer ?? ComparerEx<T>.Default);
        return list;
    }

    /// <summary>Not stable.</summary>
    public static List<T> Sorted<T, TKey>(this List<T> list, Func<T, TKey> key, IComparer<TKey>? comparer = null)
    {
        comparer ??= ComparerEx<TKey>.Default;
        list.Sort((a, b) => comparer.Compare(key(a), key(b)));
        return list;
    }

    /// <summary>Keeps the first of each value.</summary>
    public static List<T> Unique<T>(this List<T> list, IEqualityComparer<T>? comparer = null)
    {
        for (var i = list.Count - 1; i > 0; i--)
        {
            if (list.IndexOfValue(list[i], comparer) < i)
                list.RemoveAt(i);
        }
        return list;
    }

    public static List<T> Append<T>(this List<T> list, List<T> more)
    {
        list.AddRange(more);
        return list;
    }

    /// <summary>
    /// Keeps the elements from <paramref name="begin"/> up to before <paramref name="end"/>, which counts from
    /// the end if not above 0.
    /// </summary>
    public static List<T> Sliced<T>(this List<T> list, int begin, int end = 0)
    {
        if (end <= 0)
            end += list.Count;
        if (end < list.Count)
            list.RemoveRange(end, list.Count - end);
        if (begin > 0)
            list.RemoveRange(0, begin);
        return list;
    }
}
