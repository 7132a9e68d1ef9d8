namespace LinqEx;

// Adding only what is absent is the base library's TryAdd.
public static class DictionaryExtensions
{
    public static TValue? GetOrDefault<TKey, TValue>(this Dictionary<TKey, TValue> dictionary, TKey key) where TKey : notnull =>
        dictionary.GetValueOrDefault(key);

    public static KeyValuePair<TKey, TValue> First<TKey, TValue>(
        this Dictionary<TKey, TValue> dictionary, Func<KeyValuePair<TKey, TValue>, bool> where) where TKey : notnull
    {
        foreach (var pair in dictionary)
        {
            if (where(pair))
                return pair;
        }
        throw new InvalidOperationException($"LinqEx.First[{typeof(TKey).Name},{typeof(TValue).Name}]");
    }

    /// <summary>Into the given list, emptied first, or into a pooled one.</summary>
    public static List<KeyValuePair<TKey, TValue>> ListWhere<TKey, TValue>(
        this Dictionary<TKey, TValue> dictionary,
        Func<KeyValuePair<TKey, TValue>, bool> predicate,
        List<KeyValuePair<TKey, TValue>>? list = null) where TKey : notnull
    {
        list = ListPool<KeyValuePair<TKey, TValue>>.RentIfNeeded(list);
        foreach (var pair in dictionary)
        {
            if (predicate(pair))
                list.Add(pair);
        }
        return list;
    }
}
