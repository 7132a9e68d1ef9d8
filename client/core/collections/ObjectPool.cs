namespace Pellox.Utility.Common;

/// <summary>Plain objects to borrow, the latest returned first.</summary>
public sealed class ObjectPool<T>(Action<T>? actionOnGet = null, Action<T>? actionOnRelease = null) where T : class, new()
{
    readonly Stack<T> stack = [];
    readonly HashSet<T> idle = new(ReferenceEqualityComparer.Instance);

    public int CountAll { get; private set; }
    public int CountInactive => stack.Count;
    public int CountActive => CountAll - CountInactive;

    public T Get()
    {
        if (stack.TryPop(out var element))
            idle.Remove(element);
        else
            (element, CountAll) = (new T(), CountAll + 1);
        actionOnGet?.Invoke(element);
        return element;
    }

    public void Release(T element)
    {
        if (!idle.Add(element))
        {
            Log.Error("Internal error. Trying to destroy object that is already released to pool.");
            return;
        }
        actionOnRelease?.Invoke(element);
        stack.Push(element);
    }
}

public static class ListPool<T>
{
    static readonly ObjectPool<List<T>> Pool = new(actionOnRelease: static list => list.Clear());

    public static List<T> Get() => Pool.Get();

    public static void Release(List<T> list) => Pool.Release(list);
}
