namespace Thandry.Services.Core;

/// <summary>Holds the queue while a routine runs. It fails only if the routine throws, and cannot be retried.</summary>
public sealed class RoutineTask(IEnumerator routine, Action? continuation = null) : ITask
{
    public bool IsDone { get; private set; }
    public TaskResult TaskResult { get; private set; } = TaskResult.Success;

    public void Execute() => RoutineRunner.Run(Run());

    IEnumerator Run()
    {
        try
        {
            yield return routine;
            IsDone = true;
        }
        finally
        {
            if (!IsDone)
                (IsDone, TaskResult) = (true, TaskResult.Failure);
        }
        continuation?.Invoke();
    }
}
