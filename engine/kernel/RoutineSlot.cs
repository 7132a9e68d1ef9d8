namespace Korvane.Engine;

/// <summary>
/// A place for one routine at a time. Use it in place of a handle field: a routine takes its first step, and may even end, before
/// the starting call returns, so a field assigned afterwards tells the wrong story.
/// </summary>
public sealed class RoutineSlot
{
    Routine? current;

    public bool IsRunning => current is { IsRunning: true };

    /// <summary>Stops what runs here and starts <paramref name="steps"/> on <paramref name="host"/>.</summary>
    public Routine Start(Component host, IEnumerator steps)
    {
        Stop();
        var routine = current = new Routine(steps, host);
        if (host.Host(routine) != routine)
            routine.Stop();
        return routine;
    }

    public void Stop() => current?.Stop();
}
