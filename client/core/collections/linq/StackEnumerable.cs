namespace LinqEx;

/// <summary>How a <see cref="StackEnumerable{TCollection, TElement}"/> reads, counts and filters its collection.</summary>
public readonly record struct CollectionResolver<TCollection, TElement>(
    Func<TCollection, int, TElement> At, Func<TCollection, int> Count, Func<TElement, bool> Where);

/// <summary>
/// A filtered view that is its own cursor, so that a <c>foreach</c> over it allocates nothing. It reads the
/// collection live.
/// </summary>
public struct StackEnumerable<TCollection, TElement>(TCollection collection, CollectionResolver<TCollection, TElement> resolver)
    : IEnumerable<TElement>, IEnumerator<TElement>
{
    int index = -1;

    public readonly TElement Current => resolver.At(collection, index);

    readonly object? IEnumerator.Current => Current;

    public bool MoveNext()
    {
        for (var count = resolver.Count(collection); index + 1 < count;)
        {
            if (resolver.Where(resolver.At(collection, ++index)))
                return true;
        }
        return false;
    }

    public void Reset() => index = -1;

    public readonly void Dispose() { }

    public readonly StackEnumerable<TCollection, TElement> GetEnumerator() => this;

    readonly IEnumerator<TElement> IEnumerable<TElement>.GetEnumerator() => this;

    readonly IEnumerator IEnumerable.GetEnumerator() => this;
}

public static class StackEnumerableExtension
{
    public static int Count<TCollection, T>(this StackEnumerable<TCollection, T> view)
    {
        var count = 0;
        while (view.MoveNext())
            count++;
        return count;
    }

    public static List<T> ToList<TCollection, T>(this StackEnumerable<TCollection, T> view) => view.ToNonAllocList([]);

    /// <summary>Empties <paramref name="list"/> and fills it.</summary>
    public static List<T> ToNonAllocList<TCollection, T>(this StackEnumerable<TCollection, T> view, List<T> list)
    {
        list.Clear();
        foreach (var element in view)
            list.Add(element);
        return list;
    }
}

public struct ArrayEnumerator<T>(T[] array) : IEnumerator<T>
{
    T[] array = array;
    int index = -1;

    public readonly T Current => array[index];

    readonly object? IEnumerator.Current => Current;

    public bool MoveNext() => ++index < array.Length;

    public void Reset() => index = -1;

    public void Dispose() => array = [];
}
