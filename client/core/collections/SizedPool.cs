namespace Thandry.Services.Core;

/// <summary>Keeps the most recently returned arrays, and hands out the shortest that fits without wasting too much.</summary>
sealed class SizedPool<T>
{
    const int MostWaste = 4;

    readonly List<T[]> idle = [];
    readonly int maxCount;
    readonly int shortestLength;

    public SizedPool(int maxCount, int shortestLength)
    {
        (this.maxCount, this.shortestLength) = (maxCount, shortestLength);
        MainLoop.Resetting += idle.Clear;
    }

    /// <summary>The power of two that a new array for this length gets.</summary>
    public int SizeClass(int length) => length < 1 ? 1 : Math.Max(shortestLength, (int)BitOperations.RoundUpToPowerOf2((uint)length));

    public T[]? Take(int length)
    {
        var longest = (long)SizeClass(length) * MostWaste;
        T[]? best = null;
        foreach (var array in idle)
        {
            if (array.Length >= length && array.Length <= longest && (best is null || array.Length < best.Length))
                best = array;
        }
        if (best is not null)
            idle.Remove(best);
        return best;
    }

    /// <summary>A second return is refused, since it would hand one array to two users.</summary>
    public void Put(T[]? array)
    {
        if (array is null || idle.Contains(array))
            return;
        idle.Add(array);
        if (idle.Count > maxCount)
            idle.RemoveAt(0);
    }
}
