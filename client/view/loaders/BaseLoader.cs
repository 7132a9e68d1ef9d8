using Pellox.SceneLoaders.Messages;

namespace Pellox.SceneLoaders;

/// <summary>
/// What every move between top-level scenes does: it waits for the curtain, fetches the target's bundles while the loading scene
/// shows, and announces each phase. A loader names its scene and fills the hooks it needs; a <see cref="SceneTransitionTask"/> runs it.
/// </summary>
public abstract class BaseLoader : SceneTransition.ILoader
{
    readonly List<Operation<SceneDependentBundle>> sceneBundles = [];

    public string LoadingScene => Names.Scenes.Loading;
    public abstract string SceneName { get; }

    protected static CommonOverlayObjects? Curtain => ComponentLocator.GetOrNull<CommonOverlayObjects>();
    protected static bool IsTopViewActive => ViewDirector.Current.TopView is { State: ViewState.Active };

    static bool IsCurtainDown => Curtain?.IsFalled ?? true;

    // Tasks that wait behind the move itself cannot start before it has ended, so it must not wait for them.
    static bool HasImportantTasks =>
        TaskQueue.Current is { ExecutedTask: not SceneTransitionTask } queue && queue.HasTasks(TaskAttributes.Important);

    public void OnStarted()
    {
        ReleaseBundles();
        Curtain?.SetFaderParameters(new FadeParameters());
        Broker.Default.Publish(new LoaderStarted(Scenes.Active.Name, SceneName));
    }

    public bool HasPrepared() => IsCurtainDown;

    public void OnLoadingSceneLoaded()
    {
        OnLoadingSceneLoadedImpl();
        Broker.Default.Publish(new LoadingSceneLoaded(SceneName));
    }

    public void OnPreloadStart()
    {
        LoadSceneBundle(SceneName);
        ComponentLocator.GetOrNull<CrashReportHandler>()?.LeaveBreadcrumb(SceneName);
        OnPreloadStartImpl();
        Curtain?.SetFaderParameters(new FadeParameters());
        Broker.Default.Publish(new PreloadStarted(Scenes.Active.Name, SceneName));
        FreeMemory();
    }

    public bool HasPreloaded() => IsCurtainDown && sceneBundles.TrueForAll(static bundles => bundles.IsDone) && HasPreloadedImpl();

    public void OnLoadStart()
    {
        FreeMemory();
        OnLoadStartImpl();
        Broker.Default.Publish(new LoadStarted(SceneName));
    }

    public bool HasLoaded() => !HasImportantTasks && HasLoadedImpl();

    public void OnPostloadStart()
    {
        OnPostloadStartImpl();
        Broker.Default.Publish(new PostloadStarted(SceneName));
    }

    public bool HasPostloaded() => HasPostloadedImpl();

    public void OnFinished()
    {
        Guard.Run(OnFinishedImpl, this);
        Broker.Default.Publish(new Finished(SceneName));
        ReleaseBundles();
        ResourceDisposableManager.RequestUnload();
    }

    protected virtual void OnLoadingSceneLoadedImpl() { }
    protected virtual void OnPreloadStartImpl() { }
    protected virtual bool HasPreloadedImpl() => true;
    protected virtual void OnLoadStartImpl() { }
    protected virtual bool HasLoadedImpl() => true;
    protected virtual void OnPostloadStartImpl() { }
    protected virtual bool HasPostloadedImpl() => true;
    protected virtual void OnFinishedImpl() { }

    /// <summary>Holds the preload phase until the scene's bundles are open, and keeps them until the move has ended.</summary>
    protected void LoadSceneBundle(string sceneName)
    {
        if (!SceneContent.IsBuiltIn(sceneName))
            sceneBundles.Add(RoutineRunner.Run<SceneDependentBundle>(LoadSceneBundleTask(sceneName)));
    }

    static IEnumerator LoadSceneBundleTask(string sceneName)
    {
        yield return Wait.Until(static () => Environment.Current.Initialized);
        yield return Indexer.Ready();
        var preparing = AssetBundleSpawner.PrepareSceneAsync(sceneName);
        yield return preparing;
        yield return preparing.Result;
    }

    static void FreeMemory()
    {
        ComponentLocator.GC();
        ResourceDisposableManager.RequestUnload();
    }

    void ReleaseBundles()
    {
        sceneBundles.ForEach(static bundles => bundles.Result?.Dispose());
        sceneBundles.Clear();
    }
}
