namespace Thandry.Services.View;

// Transitions run one at a time, in the order of their commits, each once every view has come to rest.
public sealed partial class ViewDirector
{
    public const float DelayTransitionSeconds = 0.05f;

    readonly List<ViewTransition> committed = [];

    static ViewDirector() => MainLoop.Resetting += () => (OnBeginTransition, OnEndTransition) = (null, null);

    /// <summary>Raised at the commit, which may be long before the transition starts.</summary>
    public static event Action? OnBeginTransition;

    public static event Action? OnEndTransition;

    public ViewTransition? RunningTransition { get; private set; }
    public bool IsTransitionRunning => RunningTransition is not null;

    /// <summary>No transition runs or waits, and no view is loading or animating.</summary>
    public bool IsIdle => committed.Count == 0 && AreViewsSettled;

    /// <summary>The short wait in which the screen is still as it was, to be captured or covered.</summary>
    public bool IsDelayTransition { get; set; } = true;

    bool AreViewsSettled => allViews.TrueForAll(static view => view.State is ViewState.Active or ViewState.Paused or ViewState.Terminated);

    IEnumerator ExecuteTransition(ViewTransition transition)
    {
        committed.Add(transition);
        // From the commit on: a second click before the screen has begun to leave would open the same view again, and what is typed
        // for the next screen would go into a field of this one.
        var changesScreen = transition.PopCount > 0 || transition.PushesOntoStack;
        var blocker = changesScreen ? ComponentLocator.GetOrNull<TapBlocker>() : null;
        blocker?.BlockEnqueue(this);
        if (changesScreen)
            Input.Focus = null;
        Guard.Run(OnBeginTransition, this);
        while (committed[0] != transition || !AreViewsSettled)
            yield return null;

        RunningTransition = transition;
        transition.Initialize();
        TellAll(view => view.OnTransitionEnter(
            transition.Id, transition.FromView, transition.ToView, transition.Properties, transition.OperationType));
        if (IsDelayTransition)
            yield return Wait.Seconds(DelayTransitionSeconds);

        LeaveTop(transition);
        // Started after the leaving view's own wait, the rest sees its end in the same frame: no empty frame is drawn in between.
        StartRoutine(Arrive(transition, blocker));
    }

    void LeaveTop(ViewTransition transition)
    {
        transition.HasLeftTop = true;
        if (TopView is not { } top)
            return;
        if (transition.PopCount > 0)
        {
            views.Remove(top);
            Drive(top, top.State, top.OnExit, ViewState.Terminated);
        }
        else if (transition.PushesOntoStack)
            Drive(top, ViewState.Paused, () => top.OnPause(transition.ToView), ViewState.Paused);
    }

    IEnumerator Arrive(ViewTransition transition, TapBlocker? blocker)
    {
        if (transition.PopCount > 0)
            yield return PopPhase(transition);
        yield return PushPhase(transition);
        if (transition.OperationType == ViewOperationType.PopResume)
            yield return Resume(transition.ToView);

        TellAll(view => view.OnTransitionExit(
            transition.Id, transition.FromView, transition.ToView, transition.Properties, transition.OperationType));
        RunningTransition = null;
        committed.Remove(transition);
        blocker?.UnblockDequeue(this);
        allViews.RemoveAll(static view => view.State == ViewState.Terminated);
        Guard.Run(OnEndTransition, this);
    }

    IEnumerator PopPhase(ViewTransition transition)
    {
        while (transition.FromView.State == ViewState.Animated)
            yield return null;
        for (var popped = 1; popped < transition.PopCount && TopView is { } buried; popped++)
        {
            views.Remove(buried);
            Drive(buried, ViewState.Terminated, buried.OnTerminate, ViewState.Terminated);
        }
        ResourceDisposableManager.RequestUnload();
    }

    IEnumerator PushPhase(ViewTransition transition)
    {
        foreach (var view in transition.PushViews)
        {
            Guard.Run(view.AddToDirector, this, view);
            Drive(view, ViewState.Paused, view.OnWait, ViewState.Paused);
        }

        var loading = transition.PushViews.Where(view => view.IsNeedsLoad && (view.IsResident || view == TopView)).ToList();
        loading.ForEach(StartLoading);
        while (loading.Count > 0)
        {
            for (var i = loading.Count - 1; i >= 0; i--)
            {
                if (!HasLoaded(loading[i]))
                    continue;
                Drive(loading[i], ViewState.Active, loading[i].OnEnter, ViewState.Active);
                loading.RemoveAt(i);
            }
            yield return null;
        }
    }

    static IEnumerator Resume(IView view)
    {
        view.IsRestore = false;
        if (view.IsNeedsLoad)
        {
            StartLoading(view);
            while (!HasLoaded(view))
                yield return null;
            view.IsRestore = true;
        }
        Drive(view, ViewState.Active, view.OnResume, ViewState.Active);
    }

    void TellAll(Action<IView> tell)
    {
        foreach (var view in allViews.ToArray())
            Guard.Run(tell, view, view);
    }

    static void StartLoading(IView view) => Drive(view, ViewState.Loading, view.OnLoadStart, ViewState.Loading);

    static bool HasLoaded(IView view)
    {
        try
        {
            return view.HasLoaded();
        }
        catch (Exception exception)
        {
            Log.Error($"The view {view.Name} failed while loading.", exception);
            return true;
        }
    }

    // A view that throws is put where the call would have taken it; left in between, it would hold up every later transition.
    static void Drive(IView view, ViewState state, Action call, ViewState stateAfterError)
    {
        view.State = state;
        try
        {
            call();
        }
        catch (Exception exception)
        {
            Log.Error($"The view {view.Name} failed.", exception);
            view.State = stateAfterError;
        }
    }
}
