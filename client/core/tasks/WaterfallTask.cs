namespace Thandry.Services.Core;

/// <summary>Sub-tasks that run one after the other as one task. It fails with the first that fails, and a retry resumes there.</summary>
public class WaterfallTask(IEnumerable<ITask> subTasks) : ITask
{
    readonly Queue<ITask> tasks = new(subTasks);
    ITask? current;
    bool isAllDone;

    public WaterfallTask() : this([]) { }

    public ITask? Current => current ??= tasks.Count > 0 ? tasks.Dequeue() : null;
    public TaskResult TaskResult => Current?.TaskResult ?? TaskResult.Success;
    public ITaskProperty? TaskProperty => Current?.TaskProperty;

    /// <summary>Asking advances the waterfall past every sub-task that has succeeded.</summary>
    public bool IsDone
    {
        get
        {
            while (!isAllDone)
            {
                if (Current is not { IsDone: true } finished)
                    return false;
                if (finished.TaskResult != TaskResult.Success)
                    break;
                isAllDone = !PassCurrent();
            }
            return true;
        }
    }

    /// <summary>Also allowed while it runs.</summary>
    public T Enqueue<T>(T task) where T : ITask
    {
        tasks.Enqueue(task);
        return task;
    }

    public virtual void Execute()
    {
        if (Current is { } first)
            first.Execute();
        else
            isAllDone = true;
    }

    public virtual void Retry() => Current?.Retry();

    public void OnSuccess() => CustomOnSuccess();

    public virtual void OnAbandoned()
    {
        foreach (var task in tasks.Prepend(isAllDone ? null : current).ToList())
            task?.OnAbandoned();
    }

    /// <summary>Treats the current sub-task as a success. The last one stays current, and still decides the outcome.</summary>
    public void SkipCurrentTask() => PassCurrent();

    /// <summary>Runs after the last sub-task has succeeded.</summary>
    protected virtual void CustomOnSuccess() { }

    bool PassCurrent()
    {
        if (Current is { } passed)
            Guard.Run(passed.OnSuccess, passed);
        if (!tasks.TryDequeue(out var next))
            return false;
        current = next;
        next.Execute();
        return true;
    }
}
