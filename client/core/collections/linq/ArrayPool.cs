namespace LinqEx;

/// <summary>Blank arrays to borrow. One is at least as long as was asked for, and often longer.</summary>
public static class ArrayPool<T>
{
    public const int MaxCount = 16;

    const int ShortestLength = 16;

    static readonly SizedPool<T> Pool = new(MaxCount, ShortestLength);

    public static T[] Rent(int length) => Pool.Take(length) ?? new T[Pool.SizeClass(length)];

    public static T[]? RentOrNull(int length) => Pool.Take(length);

    public static void Return(T[]? array)
    {
        array.AsSpan().Clear();
        Pool.Put(array);
    }
}
