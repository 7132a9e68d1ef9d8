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

    /// <summary>Nothing is left to do but the activation.</summary>
    public bool IsLoaded => building.IsDone;

    public override float Progress => IsDone ? 1 : building.Progress * LoadedProgress;

    internal bool IsDue => building.IsError || (IsLoaded && AllowActivation);

    internal void Activate()
    {
        if (building.Result is { } root)
            Complete(Scenes.BringUp(Name, Mode, root));
        else
        {
            Log.Error($"The scene {Name} could not be loaded.", building.Error);
            Fail(building.Error!);
        }
    }
}
