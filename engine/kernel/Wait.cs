namespace Korvane.Engine;

/// <summary>Holds the routine that yields it. Asked at once, then every frame.</summary>
public abstract class WaitCondition
{
    public abstract bool KeepWaiting { get; }
}

/// <summary>
/// What a routine can yield besides <c>null</c> (the next frame), another routine or its handle, and a <see cref="Job"/>.
/// A wait holds no state, so one object serves any number of routines.
/// </summary>
public static class Wait
{
    /// <summary>After this frame has been drawn.</summary>
    public static object EndOfFrame { get; } = new();

    public static object Seconds(float seconds, Clock clock = Clock.Scaled) => new Duration(seconds, clock);

    public static WaitCondition Until(Func<bool> condition) => new Condition(condition, waitsWhile: false);

    public static WaitCondition While(Func<bool> condition) => new Condition(condition, waitsWhile: true);

    internal sealed record Duration(float Seconds, Clock Clock);

    sealed class Condition(Func<bool> condition, bool waitsWhile) : WaitCondition
    {
        public override bool KeepWaiting => condition() == waitsWhile;
    }
}
