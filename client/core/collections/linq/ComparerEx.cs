namespace LinqEx;

public static class ComparerEx<T>
{
    /// <summary>The type's own order, except that texts go by code unit, whatever the culture.</summary>
    public static IComparer<T> Default { get; } = typeof(T) == typeof(string)
        ? (IComparer<T>)Comparer<string?>.Create(static (x, y) => Math.Sign(string.CompareOrdinal(x, y)))
        : Comparer<T>.Default;
}
