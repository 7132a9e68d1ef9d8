namespace LinqEx;

public static class EnumerableExtensions
{
    public static T? RandomChoice<T>(this IEnumerable<T> source) => source.RandomChoice(static _ => 1);

    /// <summary>Picks in proportion to the weights; nothing if none is above 0.</summary>
    public static T? RandomChoice<T>(this IEnumerable<T> source, Func<T, float> weight) =>
        source.ChoiceAt(Random.Shared.NextSingle(), weight);

    public static T[] Shuffle<T>(this IEnumerable<T> source)
    {
        T[] shuffled = [.. source];
        Random.Shared.Shuffle(shuffled);
        return shuffled;
    }

    /// <summary>Empties <paramref name="list"/> and fills it.</summary>
    public static List<T> ToNonAllocList<T>(this IEnumerable<T> source, List<T> list)
    {
        list.Clear();
        list.AddRange(source);
        return list;
    }

    /// <summary>Views of up to <paramref name="size"/> elements each, which read the source only when they are walked.</summary>
    public static IEnumerable<IEnumerable<T>> Chunks<T>(this IEnumerable<T> source, int size)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(size);
        return Enumerable.InfiniteSequence(0, size).Select(source.Skip).TakeWhile(Enumerable.Any).Select(rest => rest.Take(size));
    }

    internal static T? ChoiceAt<T>(this IEnumerable<T> source, float share, Func<T, float> weight)
    {
        var threshold = share * source.Aggregate(0f, (total, element) => total + Math.Max(0, weight(element)));
        var sum = 0f;
        // Rounding can put the threshold at the very end, where the last candidate wins.
        T? chosen = default;
        foreach (var element in source)
        {
            if (weight(element) is not (> 0 and var own))
                continue;
            (chosen, sum) = (element, sum + own);
            if (threshold < sum)
                break;
        }
        return chosen;
    }
}
