namespace Thandry.Services.View;

/// <summary>Why a view cannot show its own layers.</summary>
public enum ViewFailure
{
    /// <summary>A scene is missing, or could not be fetched or built.</summary>
    LoadFailed,

    /// <summary>A layer threw while it was being set up.</summary>
    Broken,
}

// Layers arrive in any order. Each is woken as it comes, unseen, so that its content loads while the others are on their way.
public abstract partial class BaseView
{
    const int UnloadUnusedAssetCallViewCount = 3;

    readonly List<ILayerContentLoader> layerContentLoaders = [];
    readonly List<IViewLayer> viewLayers = [];
    LayerRequest[] requests = [];
    IContentLoader? contentLoader;
    bool mustReload;

    /// <summary>In the order of <see cref="LayerNames"/>; empty until all have arrived, and again after an unload.</summary>
    public IReadOnlyList<Layer> Layers { get; private set; } = [];

    public abstract IReadOnlyList<string> LayerNames { get; }
    public bool AreLayersLoaded { get; private set; }
    public bool IsNeedsLoad => !AreLayersLoaded;
    public virtual bool IsLoadCompleted => AreLayersLoaded;

    /// <summary>Set once the view has given up on its own layers.</summary>
    public ViewFailure? Failure { get; protected set; }

    protected virtual Func<IContentLoader>? CreateContentLoader => null;

    protected IEnumerable<Layer> LiveLayers => Layers.Where(static layer => layer.IsAlive());

    public T GetLayerComponent<T>() where T : class =>
        GetLayerComponentOrNull<T>() ?? throw new InvalidOperationException($"No layer of {Name} has a {typeof(T).Name}.");

    public T? GetLayerComponentOrNull<T>() where T : class => LiveLayers.Select(layer => layer.Node.Get<T>()).OfType<T>().FirstOrDefault();

    public virtual void Unload() => DestroyLayers();

    public virtual void OnLoadStart()
    {
        Broker.Default.Publish(new ViewLoadStart(this));
        RequestLayers();
        (contentLoader ??= CreateContentLoader?.Invoke())?.OnLoadStart(this);
    }

    public bool HasContentLoaded() => contentLoader?.HasLoaded(this) ?? true;

    public bool HasLoaded()
    {
        if (AreLayersLoaded)
            return IsLoadCompleted;
        try
        {
            AreLayersLoaded = PollLayers() && !mustReload;
        }
        catch (Exception exception)
        {
            Log.Error($"A layer of {Name} failed while loading.", exception);
            Fail(ViewFailure.Broken);
        }
        if (mustReload)
            RequestLayers();
        if (AreLayersLoaded && Director.Views.Count >= UnloadUnusedAssetCallViewCount)
            ResourceDisposableManager.RequestUnload();
        // One more frame passes, in which the start hooks of the layers run.
        return false;
    }

    /// <summary>
    /// Gives up on the layers. A view that is still loading loads <see cref="LayerNames"/> anew, to show what
    /// replaces them.
    /// </summary>
    public void Fail(ViewFailure failure)
    {
        if (mustReload)
            return;
        mustReload = State == ViewState.Loading;
        AreLayersLoaded &= !mustReload;
        OnFailed(failure);
    }

    protected abstract void OnFailed(ViewFailure failure);

    protected virtual void SetLayerSortingOrder(Layer layer) { }

    void RequestLayers()
    {
        DestroyLayers();
        mustReload = false;
        requests = [.. LayerNames.Select(layerName => Screen.InstantiateLayer(layerName, Properties))];
    }

    bool PollLayers()
    {
        if (Array.Exists(requests, static request => request.HasFailed))
        {
            Fail(ViewFailure.LoadFailed);
            return false;
        }
        foreach (var request in requests)
        {
            if (request.TakeArrival() is { } layer)
                Wake(layer);
        }
        if (Array.Exists(requests, static request => request.Layer is null))
            return false;
        if (Layers.Count != requests.Length)
            Layers = Screen.ClaimInstantiatedLayers(requests);
        return HasContentLoaded()
            && layerContentLoaders.TrueForAll(static loader => loader.HasLoaded())
            && viewLayers.TrueForAll(static layer => layer.HasLoaded());
    }

    void Wake(Layer layer)
    {
        foreach (var loader in layer.Node.GetAllBelow<ILayerContentLoader>())
        {
            loader.OnLoadStart(layer);
            layerContentLoaders.Add(loader);
        }
        SetLayerSortingOrder(layer);
        if (layer.Node.Get<IViewLayer>() is { } viewLayer)
        {
            (viewLayer.IView, viewLayer.Layer) = (this, layer);
            viewLayers.Add(viewLayer);
        }
        layer.ActivateInHiding();
    }

    void FinishLoading()
    {
        contentLoader?.OnFinished(this);
        layerContentLoaders.ForEach(static loader => Guard.Run(loader.OnFinished, loader));
        SetLayersActive(true);
    }

    void SetLayersActive(bool isActive)
    {
        foreach (var layer in LiveLayers)
        {
            layer.Node.IsConcealed = false;
            layer.Node.SetActive(isActive);
        }
    }

    void DestroyLayers()
    {
        for (var i = requests.Length - 1; i >= 0; i--)
            requests[i].Dispose();
        (requests, Layers, AreLayersLoaded) = ([], [], false);
        layerContentLoaders.Clear();
        viewLayers.Clear();
    }
}
