namespace LinqEx;

/// <summary>
/// A list that can only be read, and whose derivations live in pooled lists. A disposing one is consumed by the first derivation, so
/// that a chain leaves nothing behind. Copies share the list: only one of them may be disposed or consumed.
/// </summary>
public record struct FrozenList<T> : IDisposable
{
    static readonly List<T> None = [];

    List<T>? list;
    bool disposing;

    public FrozenList(List<T>? list, bool disposing = false) => (this.list, this.disposing) = (list, disposing);

    public readonly int Count => Items.Count;

    readonly List<T> Items => list ?? None;

    public readonly T this[int index] => Items[index];

    public readonly List<T>.Enumerator GetEnumerator() => Items.GetEnumerator();

    public readonly bool Contains(T value) => Items.Contains(value);

    public readonly T First(Func<T, bool> predicate) => Items.FirstWhere(predicate);

    public readonly T? FirstOrDefault(Func<T, bool> predicate) => Items.FirstOrDefault(predicate);

    public readonly bool Any(Func<T, bool> predicate) => FindIndex(predicate) >= 0;

    public readonly bool All(Func<T, bool> predicate) => Items.IndexWhere(predicate, answers: false) < 0;

    public readonly int FindIndex(Func<T, bool> predicate) => Items.IndexWhere(predicate);

    public FrozenList<T> Disposing() => Freeze(disposing: true);

    public FrozenList<T> Freeze(bool disposing = false)
    {
        this.disposing = disposing;
        return this;
    }

    public FrozenList<TResult> Select<TResult>(Func<T, TResult> selector) => Count == 0 ? default : Derive(Items.ListSelected(selector));

    public FrozenList<T> Where(Func<T, bool> predicate) => Count == 0 ? default : Derive(Items.ListWhere(predicate));

    public FrozenList<T> OrderBy(IComparer<T>? comparer = null) => OrderBy(static element => element, comparer);

    /// <summary>A stable insertion sort, meant for short lists. Each key is asked for once.</summary>
    public FrozenList<T> OrderBy<TKey>(Func<T, TKey> key, IComparer<TKey>? comparer = null)
    {
        comparer ??= Comparer<TKey>.Default;
        var pairs = ListPool<(TKey Key, T Element)>.Rent(Count);
        foreach (var element in Items)
        {
            var (own, place) = (key(element), pairs.Count);
            while (place > 0 && comparer.Compare(pairs[place - 1].Key, own) > 0)
                place--;
            pairs.Insert(place, (own, element));
        }
        return Derive(pairs.PopListSelected(static pair => pair.Element));
    }

    public List<T> ToList(List<T>? destination = null) => Derive(Items.ToList(destination)).PopList();

    /// <summary>Hands the list over to the caller.</summary>
    public List<T> PopList()
    {
        var popped = list ?? ListPool<T>.Rent();
        list = null;
        return popped;
    }

    public void Dispose()
    {
        ListPool<T>.Return(list);
        list = null;
    }

    FrozenList<TResult> Derive<TResult>(List<TResult> result)
    {
        if (disposing)
            Dispose();
        return new(result, disposing);
    }
}

public static class FrozenListExtension
{
    /// <summary>Wraps this very list.</summary>
    public static FrozenList<T> Freeze<T>(this List<T> list, bool disposing = false) => new(list, disposing);

    public static FrozenList<T> Freeze<T>(this T[] array, bool disposing = false) => new(ListPool<T>.Rent(array), disposing);

    public static FrozenList<KeyValuePair<TKey, TValue>> Freeze<TKey, TValue>(
        this Dictionary<TKey, TValue> dictionary, bool disposing = false) where TKey : notnull =>
        new(dictionary.ListWhere(static _ => true), disposing);
}
