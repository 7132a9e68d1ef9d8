namespace Thandry.Services.View;

/// <summary>Marks the top object of a layer scene. A layout only writes it to set a field; otherwise it is added on arrival.</summary>
public sealed class Layer : Component
{
    /// <summary>It stays in a scene of its own, which becomes the active one, so that what it spawns goes with it.</summary>
    public bool isAdditiveSceneLayer;

    Scene? ownScene;

    /// <summary>The bag of the view that asked for the layer.</summary>
    public Properties Properties { get; internal set; } = [];

    /// <summary>Whether the layout says where the layer is sorted. If not, the kind of its view decides.</summary>
    public bool HasOwnSorting { get; internal set; }

    public Canvas CanvasPanel => Node.GetOrAdd<Canvas>();
    public CanvasGroup CanvasPanelGroup => Node.GetOrAdd<CanvasGroup>();
    public Vector2 RectSize => Node.Rect.Size;

    /// <summary>Brings the layer to life, so that it is laid out and its content loads, while it is neither drawn nor hit.</summary>
    public void ActivateInHiding()
    {
        Node.IsConcealed = true;
        Node.SetActive(true);
    }

    internal void KeepScene(Scene scene)
    {
        ownScene = scene;
        Disposable.Create(scene, Scenes.Unload).AddTo(this);
    }

    protected override void OnStart()
    {
        if (ownScene is not null)
            Scenes.Active = ownScene;
    }
}
