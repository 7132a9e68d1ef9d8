using System.Diagnostics.CodeAnalysis;

namespace Korvane.Engine;

/// <summary>Something the engine can destroy. A reference to it stays, so ask <see cref="Lifetime.IsAlive"/>.</summary>
public interface IDestructible
{
    bool IsDestroyed { get; }
}

public static class Lifetime
{
    /// <summary>The one test for "is this still there": false for nothing and for what was destroyed.</summary>
    public static bool IsAlive([NotNullWhen(true)] this object? thing) => thing is not (null or IDestructible { IsDestroyed: true });

    /// <summary>Nothing in place of what was destroyed, for <c>?.</c> and <c>??</c>.</summary>
    public static T? OrNull<T>(this T? thing) where T : class => thing.IsAlive() ? thing : null;

    /// <summary>Disposes a subscription, timer or resource the moment its owner is destroyed.</summary>
    public static T AddTo<T>(this T disposable, Component owner) where T : IDisposable
    {
        owner.Own(disposable);
        return disposable;
    }
}
