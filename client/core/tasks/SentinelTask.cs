namespace Thandry.Services.Core;

/// <summary>Calls back once everything queued before it has succeeded.</summary>
public sealed class SentinelTask(Action continuation) : ITask
{
    public bool IsDone => true;
    public TaskResult TaskResult => TaskResult.Success;

    public void Execute() { }

    public void OnSuccess() => continuation();
}

public static class SentinelTaskExtension
{
    /// <summary>Queues <paramref name="action"/> behind everything queued so far. It does not queue the task itself.</summary>
    public static SentinelTask Then<T>(this T task, Action<T> action) where T : ITask =>
        new SentinelTask(() => action(task)).AddToTaskQueue();
}
