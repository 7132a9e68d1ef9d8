namespace Thandry.Services.Core;

/// <summary>
/// Moves from one top-level scene to another by way of the loading scene, at the pace that an
/// <see cref="ILoader"/> sets.
/// </summary>
public sealed class SceneTransition : Component
{
    ILoader? loader;

    /// <summary>The steps of a move, in their order. Each question is asked once a frame until the answer is yes.</summary>
    public interface ILoader
    {
        string LoadingScene { get; }
        string SceneName { get; }

        void OnStarted();

        /// <summary>May the loading scene replace the old one?</summary>
        bool HasPrepared();

        void OnLoadingSceneLoaded();
        void OnPreloadStart();

        /// <summary>May the target scene begin to load?</summary>
        bool HasPreloaded();

        void OnLoadStart();

        /// <summary>May the target scene replace the loading scene?</summary>
        bool HasLoaded();

        void OnPostloadStart();
        bool HasPostloaded();
        void OnFinished();
    }

    public bool IsLoading { get; private set; }
    public bool CalledLoadOnce => loader is not null;

    /// <summary>The last move broke off, because a scene could not be loaded or its loader threw.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>Whether a move is under way, or the loading scene is still showing.</summary>
    public static bool IsCurrentLoading() => ComponentLocator.GetOrNull<SceneTransition>() is { } driver
        && (driver.IsLoading || Scenes.Active.Name == driver.loader?.LoadingScene);

    public void LoadAsync(ILoader loader)
    {
        if (IsLoading)
        {
            Log.Warning("SceneTransition.LoadAsync isLoading.");
            return;
        }
        (this.loader, IsLoading, HasFailed) = (loader, true, false);
        StartRoutine(Move(loader));
    }

    /// <summary>Breaks off that loader's move, if it is under way.</summary>
    public void Abort(ILoader moving)
    {
        if (loader == moving)
            StopAllRoutines();
    }

    protected override void OnCreated() => Node.SurviveSceneLoads();

    IEnumerator Move(ILoader loader)
    {
        var hasArrived = false;
        try
        {
            loader.OnStarted();
            yield return null;
            var interim = Hold(loader.LoadingScene);
            yield return Activate(interim, loader.HasPrepared);
            if (interim.IsError)
                yield break;
            loader.OnLoadingSceneLoaded();
            yield return null;

            loader.OnPreloadStart();
            yield return Wait.Until(loader.HasPreloaded);
            var target = Hold(loader.SceneName);
            loader.OnLoadStart();
            yield return Activate(target, loader.HasLoaded);
            if (target.IsError)
                yield break;

            loader.OnPostloadStart();
            yield return Wait.Until(loader.HasPostloaded);
            hasArrived = true;
        }
        finally
        {
            (IsLoading, HasFailed) = (false, !hasArrived);
        }
        loader.OnFinished();
    }

    static SceneLoad Hold(string sceneName)
    {
        var load = Scenes.Load(sceneName);
        load.AllowActivation = false;
        return load;
    }

    static IEnumerator Activate(SceneLoad load, Func<bool> mayActivate)
    {
        try
        {
            yield return Wait.Until(() => load.IsError || mayActivate());
        }
        finally
        {
            load.AllowActivation = true;
        }
        yield return load;
    }
}
