using System.Diagnostics.CodeAnalysis;

namespace Thandry.Services.Core;

/// <summary>Remembers an engine object without keeping it alive, and counts its users.</summary>
public sealed class EngineWeakReference<T>(T target) where T : class
{
    readonly WeakReference reference = new(target);

    public int RefCount { get; set; } = 1;
    public float RemoveDelayTimer { get; set; }
    public bool IsAlive => Live is not null;

    /// <summary>Each read counts as one more user.</summary>
    public T? Target
    {
        get
        {
            RefCount++;
            return Live;
        }
        set => reference.Target = value;
    }

    T? Live => (reference.Target as T).OrNull();

    /// <summary>Counts as one user fewer.</summary>
    public bool TryGetTarget([NotNullWhen(true)] out T? target)
    {
        RefCount--;
        return (target = Live) is not null;
    }
}
