namespace Pellox.Common;

/// <summary>Makes objects from delivered templates without a burst of loads: one starts each frame, and three run at most.</summary>
public sealed class TemplateSpawner : Component
{
    const int LoadCountMax = 3;

    readonly Queue<IEnumerator> loadQueue = [];
    int currentLoadCount;

    /// <param name="onFinish">Gets the new object's first <typeparamref name="T"/>; null if the load failed or the parent has gone.</param>
    public void Spawn<T>(string path, Node? parent, Action<T?>? onFinish = null) where T : class =>
        loadQueue.Enqueue(LoadAsync(path, parent, onFinish));

    protected override void OnUpdate()
    {
        if (currentLoadCount < LoadCountMax && loadQueue.TryDequeue(out var load))
            RoutineRunner.Run(load, this);
    }

    IEnumerator LoadAsync<T>(string path, Node? parent, Action<T?>? onFinish) where T : class
    {
        currentLoadCount++;
        try
        {
            var spawning = AssetBundleSpawner.SpawnAsync(path, parent, can: () => !IsDestroyed);
            yield return spawning;
            onFinish?.Invoke(spawning.Result?.GetBelow<T>(includeInactive: true));
        }
        finally
        {
            currentLoadCount--;
        }
    }
}
