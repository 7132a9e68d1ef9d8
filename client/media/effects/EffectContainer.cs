namespace Pellox.Timelines;

/// <summary>What becomes of an effect when its timeline stops: it is hidden and kept for the next time, or destroyed.</summary>
public enum HandleType { OneshotToggle = 0, OneshotKill = 1 }

/// <summary>Spawns effects by path below its object and clears them away when their timelines stop.</summary>
public sealed class EffectContainer : Component
{
    public TemplateSpawner templateSpawner = null!;

    readonly List<ChildInfo> children = [];

    /// <summary>Beyond this many the oldest is destroyed.</summary>
    public int LimitChildCount { get; set; } = 1;

    public IReadOnlyList<ChildInfo> ChildEffectList => children;

    /// <param name="onFinish">Called once the effect is set up, not at its end; with null if it could not be made.</param>
    public void Spawn(string path, HandleType handleType, bool isPlay = true, Action<Timeline?>? onFinish = null)
    {
        children.RemoveAll(child => child.PlayableDirector.IsDestroyed);
        if (handleType == HandleType.OneshotToggle && children.Find(child => child.Path == path) is { } kept)
        {
            Begin(kept, handleType, isPlay);
            onFinish?.Invoke(kept.PlayableDirector);
            return;
        }
        templateSpawner.Spawn<Timeline>(path, Node, director =>
        {
            if (director is null)
                Log.Error($"Invalid component.\n {path}");
            else
                Begin(Adopt(path, director), handleType, isPlay);
            onFinish?.Invoke(director);
        });
    }

    public void Kill(string path)
    {
        if (children.Find(child => child.Path == path) is { } child)
            Kill(child);
    }

    /// <summary>A routine that ends when the effect has played for its whole length.</summary>
    public IEnumerator WaitForSpawnAndPlay(string path, Action<Timeline?>? onSpawn = null)
    {
        float? duration = null;
        Spawn(path, HandleType.OneshotKill, isPlay: true, director =>
        {
            duration = director?.Duration ?? 0;
            onSpawn?.Invoke(director);
        });
        yield return Wait.Until(() => duration is not null);
        yield return Wait.Seconds(duration!.Value);
    }

    public void InactiveAll()
    {
        foreach (var child in Node.Children)
            child.SetActive(false);
    }

    public void ClearAll()
    {
        children.Clear();
        Node.DestroyChildren();
    }

    protected override void OnUpdate()
    {
        if (Node.Children.Count > LimitChildCount)
            Node.Children[0].Destroy();
    }

    ChildInfo Adopt(string path, Timeline director)
    {
        var child = new ChildInfo(path, director, Node.Children.First(director.Node.IsAtOrBelow));
        children.Add(child);
        director.Stopped.AddListener(() =>
        {
            if (child.HandleType == HandleType.OneshotKill)
                Kill(child);
            else
                child.Root.SetActive(false);
        });
        return child;
    }

    void Kill(ChildInfo child)
    {
        children.Remove(child);
        child.Root.Destroy();
    }

    static void Begin(ChildInfo child, HandleType handleType, bool isPlay)
    {
        var director = child.PlayableDirector;
        if (director.Wrap != WrapMode.None)
            Log.Info($"Not supported is stopped event handle. => {handleType}\n {director.Node}: => WrapMode.{director.Wrap}");
        child.HandleType = handleType;
        child.Root.SetActive(true);
        director.Time = 0;
        if (isPlay)
            director.Play();
    }

    public sealed record ChildInfo(string Path, Timeline PlayableDirector, Node Root)
    {
        internal HandleType HandleType { get; set; }
    }
}
