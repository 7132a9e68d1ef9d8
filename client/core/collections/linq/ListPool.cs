namespace LinqEx;

/// <summary>Empty lists to borrow, oldest first. Whoever gives one back keeps no reference to it.</summary>
public static class ListPool<T>
{
    public const int MaxCount = 16;

    static readonly List<List<T>> Pool = [];

    static ListPool() => MainLoop.Resetting += Pool.Clear;

    public static List<T> Rent(int capacity = 0) => Pool.Count > 0 ? Take(0, capacity) : new List<T>(Math.Max(0, capacity));

    public static List<T> Rent(T[] source)
    {
        var list = RentOrNull(source.Length) ?? [];
        list.AddRange(source);
        return list;
    }

    /// <summary>The pooled list that fits best, else the oldest one, grown.</summary>
    public static List<T>? RentOrNull(int capacity = -1)
    {
        var best = -1;
        for (var i = 0; i < Pool.Count && capacity > 0; i++)
        {
            if (Pool[i].Capacity >= capacity && (best < 0 || Pool[i].Capacity < Pool[best].Capacity))
                best = i;
        }
        return Pool.Count > 0 ? Take(Math.Max(0, best), capacity) : null;
    }

    /// <summary>The caller's list emptied, or a rented one: the rule behind every optional result list.</summary>
    public static List<T> RentIfNeeded(List<T>? list, int capacity = -1)
    {
        list?.Clear();
        return list is null ? Rent(capacity) : WithCapacity(list, capacity);
    }

    /// <summary>A second return is refused, since it would hand one list to two users.</summary>
    public static void Return(List<T>? list)
    {
        if (list is null || Pool.Contains(list))
            return;
        list.Clear();
        Pool.Add(list);
        if (Pool.Count > MaxCount)
            Pool.RemoveAt(0);
    }

    static List<T> Take(int index, int capacity) => WithCapacity(Pool.Pop(index), capacity);

    static List<T> WithCapacity(List<T> list, int capacity)
    {
        list.Capacity = Math.Max(list.Capacity, capacity);
        return list;
    }
}

/// <summary>One scratch list for each element type. Its content lasts until somebody else uses it.</summary>
public static class SharedList<T>
{
    public static List<T> List { get; } = [];
}

/// <summary>Gives a rented list back at the end of a <c>using</c>.</summary>
public struct DisposableList<T>(List<T> list) : IDisposable
{
    public List<T>? List { get; private set; } = list;

    public void Dispose()
    {
        ListPool<T>.Return(List);
        List = null;
    }
}
