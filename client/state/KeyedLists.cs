namespace Korvane.Network.Entities;

static class KeyedLists
{
    /// <summary>Puts the item in the place of the one with its key, or at the end, so that nothing is added twice.</summary>
    public static void ReplaceOrAdd<T, TKey>(this List<T> list, T item, Func<T, TKey> keyOf)
    {
        var key = keyOf(item);
        var index = list.FindIndex(held => EqualityComparer<TKey>.Default.Equals(keyOf(held), key));
        if (index < 0)
            list.Add(item);
        else
            list[index] = item;
    }
}
