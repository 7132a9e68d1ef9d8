namespace Thandry.Services.Core;

public enum TaskResult { Failure = 0, Success = 1 }

[Flags]
public enum TaskAttributes { Default = 1, ShowLoading = 2, Important = 4, All = -1 }

public interface ITaskProperty
{
    /// <summary>A diagnostic text that is logged when the task fails.</summary>
    string InquireMessage { get; }
}

/// <summary>Work that must not overlap with other work; see <see cref="TaskQueue"/>.</summary>
public interface ITask
{
    /// <summary>It has come to an end, good or bad.</summary>
    bool IsDone { get; }

    TaskResult TaskResult { get; }
    ITaskProperty? TaskProperty => null;

    /// <summary>Called once, when the task reaches the head of the queue.</summary>
    void Execute();

    /// <summary>Starts again after a failure; <see cref="IsDone"/> goes back to false.</summary>
    void Retry() { }

    void OnSuccess() { }

    /// <summary>It leaves the queue without success, started or not: the moment to release what it holds.</summary>
    void OnAbandoned() { }
}
