using System.Diagnostics;

namespace Korvane.Engine;

/// <summary>Work that ends later, exactly once and on the main thread. A routine can yield it.</summary>
public abstract class Job : WaitCondition
{
    static int running;
    static int streaming;
    static long changedAt;

    List<Action>? callbacks;

    public bool IsDone { get; private set; }
    public Exception? Error { get; private set; }
    public bool IsError => Error is not null;
    public virtual float Progress => IsDone ? 1 : 0;
    public sealed override bool KeepWaiting => !IsDone;

    /// <summary>Whether other threads are at work for the main thread. Streams do not count: they go on while a movie plays.</summary>
    public static bool AnyAwaited => Volatile.Read(ref running) > 0;

    /// <summary>All jobs on other threads; a loop without a window lets them catch up.</summary>
    internal static int InBackground => Volatile.Read(ref running) + Volatile.Read(ref streaming);

    /// <summary>Since one of them began or ended.</summary>
    internal static TimeSpan SinceLastChange => Stopwatch.GetElapsedTime(Volatile.Read(ref changedAt));

    /// <summary>Runs <paramref name="work"/> on a pool thread. What it throws becomes the job's <see cref="Error"/>.</summary>
    public static Job<T> Run<T>(Func<T> work) => RunAsync(() => Task.FromResult(work()));

    /// <inheritdoc cref="Run"/>
    public static Job<T> RunAsync<T>(Func<Task<T>> work)
    {
        var job = new Job<T>();
        var run = MainLoop.Run;
        Count(ref running, 1);
        Task.Run(work).ContinueWith(
            task =>
            {
                MainLoop.Post(() =>
                {
                    if (run != MainLoop.Run)
                        return;
                    if (task.IsCompletedSuccessfully)
                        job.Complete(task.Result);
                    else
                        job.Fail(task.Exception?.InnerException ?? new OperationCanceledException());
                });
                Count(ref running, -1);
            },
            TaskScheduler.Default);
        return job;
    }

    /// <summary>From any thread: the next piece of a stream has begun (1) or ended (-1).</summary>
    internal static void CountStream(int change) => Count(ref streaming, change);

    static void Count(ref int jobs, int change)
    {
        Volatile.Write(ref changedAt, Stopwatch.GetTimestamp());
        Interlocked.Add(ref jobs, change);
    }

    public static Job<T> Completed<T>(T result)
    {
        var job = new Job<T>();
        job.Complete(result);
        return job;
    }

    public static Job<T> Failed<T>(Exception error)
    {
        var job = new Job<T>();
        job.Fail(error);
        return job;
    }

    /// <summary>Calls back at the end, good or bad; at once if that has passed.</summary>
    public void WhenDone(Action callback)
    {
        if (IsDone)
            Guard.Run(callback, this);
        else
            (callbacks ??= []).Add(callback);
    }

    public void Fail(Exception error) => End(error);

    private protected void End(Exception? error)
    {
        if (IsDone)
            return;
        (IsDone, Error) = (true, error);
        callbacks?.ForEach(callback => Guard.Run(callback, this));
        callbacks = null;
    }
}

public class Job<T> : Job
{
    /// <summary>Set once the job has ended well.</summary>
    public T? Result { get; private set; }

    public void Complete(T result)
    {
        if (IsDone)
            return;
        Result = result;
        End(null);
    }

    /// <summary>A job for what <paramref name="next"/> makes of the result on the main thread. Errors pass through.</summary>
    public Job<TNext> Then<TNext>(Func<T, TNext> next)
    {
        var job = new Job<TNext>();
        WhenDone(() =>
        {
            try
            {
                if (Error is null)
                    job.Complete(next(Result!));
                else
                    job.Fail(Error);
            }
            catch (Exception exception)
            {
                job.Fail(exception);
            }
        });
        return job;
    }
}
