namespace Pellox.Common;

/// <summary>A step of the start-up that either succeeds, or opens a dialog of its own and stays unfinished behind it.</summary>
public abstract class BootTask : ITask
{
    Routine routine = Routine.Ended;
    bool hasStarted;
    bool isRefused;

    public bool IsDone => hasStarted && !routine.IsRunning && !isRefused;
    public TaskResult TaskResult => routine.Error is null ? TaskResult.Success : TaskResult.Failure;

    public void Execute() => (routine, hasStarted) = (RoutineRunner.Run(Run()), true);

    public void OnAbandoned()
    {
        isRefused = true;
        routine.Stop();
    }

    protected abstract IEnumerator Run();

    /// <summary>The task will never be done. Answers who opens the dialog that says why.</summary>
    protected AppTasksSupervisor Refuse()
    {
        isRefused = true;
        return ComponentLocator.Get<AppTasksSupervisor>();
    }
}
