namespace Thandry.Services.Core;

/// <summary>
/// Runs one task at a time, in order of arrival. A failed task stays at the head and holds up all behind it until it is retried
/// or dropped.
/// </summary>
public sealed class TaskQueue : Component
{
    readonly Queue<Entry> queuedTasks = [];
    readonly Queue<SavedQueue> stashedQueues = [];
    readonly Queue<SavedQueue> poppingQueues = [];
    Entry? head;

    public static TaskQueue Current => ComponentLocator.Get<TaskQueue>();

    /// <summary>The task at the head: running, or failed.</summary>
    public ITask? ExecutedTask => head?.Task;

    /// <summary>What the head threw, if that is how it failed. The task's own result then says nothing.</summary>
    public Exception? ExecutedTaskError => head?.Error;

    /// <summary>Grows with every start and retry, so that a watcher can tell a quick second failure from the first.</summary>
    public int Attempt { get; private set; }

    public int WaitingCount => queuedTasks.Count;

    public T Add<T>(T task, TaskAttributes attributes = TaskAttributes.Default) where T : ITask
    {
        queuedTasks.Enqueue(new Entry(task, attributes));
        return task;
    }

    /// <summary>Whether the head or a waiting task carries one of these flags. Stashed tasks do not count.</summary>
    public bool HasTasks(TaskAttributes mask = TaskAttributes.All)
    {
        foreach (var entry in queuedTasks)
        {
            if (entry.Matches(mask))
                return true;
        }
        return IsExecuting(mask);
    }

    /// <summary>Whether the head carries one of these flags.</summary>
    public bool IsExecuting(TaskAttributes mask) => head?.Matches(mask) == true;

    public bool HasFailureTask() => head?.Poll() == TaskResult.Failure;

    public void Retry()
    {
        if (!HasFailureTask())
            return;
        Attempt++;
        head?.Attempt(static task => task.Retry());
    }

    /// <summary>Drops the head if its result reads failure, whether or not it is done.</summary>
    public void ClearFailureTask()
    {
        if (head is not { } failed || (failed.Error is null && failed.Task.TaskResult != TaskResult.Failure))
            return;
        head = null;
        failed.Abandon();
    }

    public void Clear()
    {
        var dropped = stashedQueues.Concat(poppingQueues).Prepend(TakeAll())
            .SelectMany(saved => saved.Waiting.Prepend(saved.Head)).ToList();
        stashedQueues.Clear();
        poppingQueues.Clear();
        foreach (var entry in dropped)
            entry?.Abandon();
    }

    /// <summary>Sets the whole queue aside. What was running runs on, unobserved.</summary>
    public void StashQueue() => stashedQueues.Enqueue(TakeAll());

    /// <summary>The oldest stashed queue comes back as soon as the live one is idle.</summary>
    public void PopStashedQueue()
    {
        ArgumentOutOfRangeException.ThrowIfZero(stashedQueues.Count);
        poppingQueues.Enqueue(stashedQueues.Dequeue());
    }

    protected override void OnCreated() => Node.SurviveSceneLoads();

    protected override void OnUpdate()
    {
        if (head is { } running && running.Poll() == TaskResult.Success && running == head)
            Finish(running);
        if (head is null && queuedTasks.Count == 0 && poppingQueues.TryDequeue(out var saved))
            Restore(saved);
        if (head is null && queuedTasks.TryDequeue(out head))
        {
            Attempt++;
            head.Attempt(static task => task.Execute());
        }
    }

    void Finish(Entry entry)
    {
        try
        {
            entry.Succeed();
        }
        finally
        {
            if (head == entry)
                head = null;
        }
    }

    SavedQueue TakeAll()
    {
        var saved = new SavedQueue(head, [.. queuedTasks]);
        head = null;
        queuedTasks.Clear();
        return saved;
    }

    void Restore(SavedQueue saved)
    {
        head = saved.Head is { HasLeft: false } ? saved.Head : null;
        foreach (var entry in saved.Waiting)
            queuedTasks.Enqueue(entry);
    }

    sealed record SavedQueue(Entry? Head, Entry[] Waiting);

    // A task that throws has failed: left "running", it would hold up every later request for ever.
    sealed class Entry(ITask task, TaskAttributes attributes)
    {
        public ITask Task => task;
        public Exception? Error { get; private set; }
        public bool HasLeft { get; private set; }

        public bool Matches(TaskAttributes mask) => (attributes & mask) != 0;

        /// <summary>The outcome, or none while it runs.</summary>
        public TaskResult? Poll()
        {
            try
            {
                return Error is not null ? TaskResult.Failure : task.IsDone ? task.TaskResult : null;
            }
            catch (Exception exception)
            {
                Fail(exception);
                return TaskResult.Failure;
            }
        }

        public void Attempt(Action<ITask> start)
        {
            Error = null;
            try
            {
                start(task);
            }
            catch (Exception exception)
            {
                Fail(exception);
            }
        }

        public void Succeed()
        {
            HasLeft = true;
            task.OnSuccess();
        }

        public void Abandon()
        {
            if (HasLeft)
                return;
            HasLeft = true;
            Guard.Run(task.OnAbandoned, task);
        }

        void Fail(Exception exception)
        {
            Error = exception;
            Log.Error($"The task {task.TaskName()} failed.", exception);
        }
    }
}
