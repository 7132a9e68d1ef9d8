namespace Thandry.Services.Core;

/// <summary>Hosts the routines of code that is no component, or whose work must go on while it is hidden.</summary>
public sealed class RoutineRunner : Component
{
    readonly List<Routine> running = [];

    public static RoutineRunner Instance => ComponentLocator.Get<RoutineRunner>();

    /// <summary>Takes the first step at once.</summary>
    /// <param name="owner">The routine ends when this is destroyed. Without one it outlives every scene.</param>
    public static Routine Run(IEnumerator routine, Component? owner = null)
    {
        if (owner is { IsDestroyed: true })
            return Routine.Ended;
        var runner = Instance;
        var handle = runner.StartRoutine(routine);
        runner.running.RemoveAll(static other => !other.IsRunning);
        runner.running.Add(handle);
        return owner is null ? handle : handle.AddTo(owner);
    }

    public static Routine Run(Job engineOperation) => Run(Wrap(engineOperation));

    /// <summary>Runs a routine that yields its result as its last value, and answers an observer to wait for.</summary>
    public static Operation<T> Run<T>(IEnumerator routine, Action<T?>? action = null) where T : class
    {
        var operation = new Operation<T>(routine, action);
        var observer = operation.GetObserver();
        Instance.StartRoutine(operation);
        return observer;
    }

    /// <summary>Runs the routines side by side and calls back when the slowest has ended.</summary>
    public static Routine Run(IEnumerable<IEnumerator> routines, Action? onFinishAll) => Run(WaitForParallelRoutine(routines, onFinishAll));

    /// <summary>Stops a routine by the iterator it was started with.</summary>
    public static void Stop(IEnumerator? routine) => Instance.running.Find(handle => handle.Steps == routine && handle.IsRunning)?.Stop();

    protected override void OnCreated() => Node.SurviveSceneLoads();

    static IEnumerator Wrap(Job job)
    {
        yield return job;
    }

    static IEnumerator WaitForParallelRoutine(IEnumerable<IEnumerator> routines, Action? onFinishAll)
    {
        foreach (var handle in routines.Select(routine => Run(routine)).ToList())
            yield return handle;
        onFinishAll?.Invoke();
    }
}
