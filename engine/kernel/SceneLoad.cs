namespace Korvane.Engine;

public enum SceneMode
{
    /// <summary>Replaces everything but the survivors.</summary>
    Single,
    Additive,
}

/// <summary>A scene on its way. It is done once the scene has come up, or with <see cref="Job.Error"/> if it cannot.</summary>
public sealed class SceneLoad : Job<Scene>
{
    const float LoadedProgress = 0.9f;

    readonly Job<Node> building;

    internal SceneLoad(string name, SceneMode mode, Job<Node> building) => (Name, Mode, this.building) = (name, mode, building);

    public string Name { get; }
    public SceneMode Mode { get; }

    /// <summary>While false, a loaded scene waits and the present one stays.</summary>
    public bool AllowActivation { get; set; } = true;

    /// <summary>If this is destroyed before the scene has come up, the load ends as cancelled and nothing comes up.</summary>
    public IDestructible? Asker { get; set; }

    /// <summary>Gets the root before anything in the scene is created.</summary>
    public Action<Node>? Arriving { get; set; }

    /// <summary>Nothing is left to do but the activation.</summary>
    public bool IsLoaded => building.IsDone;

    public override float Progress => IsDone ? 1 : building.Progress * LoadedProgress;

    internal bool IsDue => building.IsError || (IsLoaded && AllowActivation);

    internal void Activate()
    {
        if (Asker is { IsDestroyed: true })
            Fail(new OperationCanceledException());
        else if (building.Result is { } root)
        {
            Guard.Run(Arriving, root, Name);
            Complete(Scenes.BringUp(Name, Mode, root));
        }
        else
        {
            Log.Error($"The scene {Name} could not be loaded.", building.Error);
            Fail(building.Error!);
        }
    }
}
