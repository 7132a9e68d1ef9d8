namespace Thandry.Services.View;

/// <summary>One layer scene that a view has asked for. Disposing it destroys the layer, or drops it if it is still on its way.</summary>
public sealed class LayerRequest(Screen screen, string name, Properties properties) : IDisposable, IDestructible
{
    Layer? arriving;
    bool isTaken;
    bool isDisposed;

    public string Name => name;
    public Layer? Layer { get; private set; }
    public bool HasFailed { get; private set; }
    public bool IsDestroyed => isDisposed || screen.IsDestroyed;

    /// <summary>Loads the scene, which must be within reach by now.</summary>
    public Job LoadScene()
    {
        var load = Scenes.Load(name, SceneMode.Additive);
        (load.Asker, load.Arriving) = (this, Pick);
        load.WhenDone(() => Settle(load.Result));
        return load;
    }

    public void Fail() => HasFailed = true;

    /// <summary>The layer, the first time this is asked after it has arrived.</summary>
    public Layer? TakeArrival()
    {
        if (isTaken || Layer is null)
            return null;
        isTaken = true;
        return Layer;
    }

    public void Dispose()
    {
        isDisposed = true;
        Layer?.Node.Destroy();
    }

    // Nothing in the scene has been created yet, and hidden it stays that way until its view has been attached.
    void Pick(Node root)
    {
        arriving = root.GetBelow<Layer>(includeInactive: true) ?? root.Add<Layer>();
        arriving.Node.Name = name;
        arriving.Properties = properties;
        arriving.HasOwnSorting = arriving.Node.Get<Canvas>() is not null;
        arriving.Node.SetActive(false);
    }

    void Settle(Scene? scene)
    {
        if (scene is null || arriving is null)
        {
            Fail();
            return;
        }
        Layer = arriving;
        if (Layer.isAdditiveSceneLayer)
        {
            Layer.KeepScene(scene);
            return;
        }
        Layer.Node.SetParent(screen.Node);
        Scenes.Unload(scene);
    }
}
