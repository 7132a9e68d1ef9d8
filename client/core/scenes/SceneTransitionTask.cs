namespace Thandry.Services.Core;

/// <summary>Holds the queue for one move between top-level scenes. A move that breaks off fails, and can be retried.</summary>
public sealed class SceneTransitionTask(SceneTransition.ILoader loader) : ITask
{
    public bool IsDone => !Driver.IsLoading;
    public TaskResult TaskResult => Driver.HasFailed ? TaskResult.Failure : TaskResult.Success;

    static SceneTransition Driver => ComponentLocator.Get<SceneTransition>();

    public void Execute() => Driver.LoadAsync(loader);

    public void Retry() => Execute();

    public void OnAbandoned() => Driver.Abort(loader);
}
