namespace Thandry.Services.View;

/// <summary>
/// One screen: a name, a bag and its layer scenes. It takes the layers through the steps of its life, plays their tagged
/// animations, and tells them of each step by message.
/// </summary>
public abstract partial class BaseView(string name) : IView
{
    public const string EnterAnimationTag = "Layer@Enter";
    public const string PauseAnimationTag = "Layer@Pause";
    public const string DelayPauseAnimationTag = "Layer@DelayPause";
    public const string DelayExitAnimationTag = "Layer@DelayExit";
    public const string ResumeAnimationTag = "Layer@Resume";
    public const string ShowResidentOnlyAnimationTag = "Layer@Show";
    public const string HideResidentOnlyAnimationTag = "Layer@Hide";
    public const string ExitAnimationTag = "Layer@Exit";

    const string AnimationTagPrefix = "Layer";

    readonly RoutineSlot animationWait = new();

    /// <summary>The exit or pause that has been put off until the transition has ended.</summary>
    Disappearance? delayed;

    /// <summary>How many views keep their layers. Those below are built anew on the way back.</summary>
    public static int MaxViewCountInHierarchy { get; set; } = 3;

    public string Name => name;
    public ViewState State { get; set; }
    public Properties Properties { get; set => field = value ?? []; } = [];
    public bool IsRestore { get; set; }
    public virtual bool IsResident => false;
    public bool IsTopView => Director.IsAlive() && Director.TopView == this;

    /// <summary>Its scene has been left, and nothing drives it any more.</summary>
    public bool IsOrphaned => Director.IsDestroyed;

    /// <summary>Its place in the stack, counted from 1.</summary>
    public int Order { get; private set; }

    /// <summary>
    /// It asks something in the middle of what the view below does. That one is not told, and goes on as if nothing lay above it,
    /// unless that is a <see cref="ViewLayer.IsPlayback"/>.
    /// </summary>
    public bool IsInterruption { get; set; }

    /// <inheritdoc cref="ViewLayer.IsPlayback"/>
    public bool IsPlayback => GetLayerComponentOrNull<ViewLayer>() is { IsPlayback: true };

    /// <summary>It stays on screen, without its exit or pause animation, until the next view is there.</summary>
    public bool WantsToDelayDisappearAnimation { get; set; }

    /// <summary>While this answers true the view is not switched off, for a fade has not covered it yet.</summary>
    public Func<bool>? IsBeingCovered { get; set; }

    protected Screen Screen { get; } = ComponentLocator.Get<Screen>();
    protected ViewDirector Director { get; } = ViewDirector.Current;

    public void AddToDirector(ViewDirector director)
    {
        director.Add(this);
        if (IsResident)
            return;
        Order = director.Views.Count;
        foreach (var sunk in director.Views.SkipLast(MaxViewCountInHierarchy))
            sunk.Unload();
    }

    public void OnWait()
    {
        Broker.Default.Publish(new ViewReady(this));
        PublishMessageToLayers(new LayerReady(this));
    }

    public virtual void OnEnter()
    {
        FinishLoading();
        Broker.Default.Publish(new ViewEnter(this));
        if (!PublishMessageToLayers(new LayerEnter(this)))
            Fail(ViewFailure.Broken);
        Animate(EnterAnimationTag, FinishEnter);
    }

    public virtual void OnResume()
    {
        State = ViewState.Animated;
        if (IsRestore)
            FinishLoading();
        else
            SetLayersActive(true);
        Broker.Default.Publish(new ViewResume(this));
        PublishMessageToLayers(new LayerResume(this));
        Animate(ResumeAnimationTag, FinishResume);
        if (IsRestore)
            PublishMessageToLayers(new LayerRestore(this));
    }

    public virtual void OnPause(IView toView)
    {
        if (!Screen.IsAlive() || (toView is BaseView { IsInterruption: true } && !IsPlayback))
            return;
        CoverInterrupted(toView);
        State = ViewState.Animated;
        Broker.Default.Publish(new ViewPause(this));
        PublishMessageToLayers(new LayerPause(this));
        Disappear(new Disappearance(PauseAnimationTag, DelayPauseAnimationTag, FinishPause));
    }

    public void OnExit()
    {
        if (!Screen.IsAlive())
            return;
        if (Director.RunningTransition is { OperationType: ViewOperationType.PushEnter, PopCount: 1, ToView: var next })
            CoverInterrupted(next);
        State = ViewState.Animated;
        Broker.Default.Publish(new ViewExit(this));
        PublishMessageToLayers(new LayerExit(this));
        Disappear(new Disappearance(ExitAnimationTag, DelayExitAnimationTag, FinishExit));
        // The transition does not wait for a delayed exit: that one waits for the transition.
        if (delayed is not null)
            State = ViewState.Terminated;
    }

    public void OnTerminate()
    {
        DestroyLayers();
        Broker.Default.Publish(new ViewTerminate(this));
    }

    public virtual void OnTransitionEnter(int id, IView fromView, IView toView, Properties? properties, ViewOperationType operation)
    {
        if (fromView == this)
            Broker.Default.Publish(new TransitionEnter(id, this, toView as BaseView, operation));
    }

    public virtual void OnTransitionExit(int id, IView fromView, IView toView, Properties? properties, ViewOperationType operation)
    {
        var isReturn = operation == ViewOperationType.PopResume;
        if (toView == this && isReturn)
            PublishMessageToLayers(new LayerResumeFrom(fromView as BaseView, properties));
        else if (fromView == this)
        {
            Broker.Default.Publish(new TransitionExit(id, this, toView as BaseView, operation));
            // The next transition waits for it: a sheet would find it still on screen, and take it into its blurred ground.
            if (delayed is not null)
                State = ViewState.Animated;
            if (delayed is not null && isReturn && toView is BaseView resumed)
                animationWait.Start(Screen, resumed.WaitForAnimations(PlayDelayedDisappearance));
            else
                PlayDelayedDisappearance();
        }
    }

    public void SetVisibled(bool isVisibled) =>
        PlayLayerAnimations(isVisibled ? ShowResidentOnlyAnimationTag : HideResidentOnlyAnimationTag);

    /// <summary>False if a subscriber threw: that is logged, and the later layers get nothing.</summary>
    public bool PublishMessageToLayers<T>(T message) where T : struct, ILayerMessage
    {
        try
        {
            foreach (var layer in LiveLayers)
            {
                message.Publisher = layer;
                Broker.Default.PublishStrict(message);
            }
            return true;
        }
        catch (Exception exception)
        {
            Log.Error($"A layer of {Name} failed at {typeof(T).Name}.", exception);
            return false;
        }
    }

    public void PlayLayerAnimations(string tag)
    {
        foreach (var layer in LiveLayers)
            UIAnimator.PlayAnimation(layer.Node, tag, isIncludeSkipTag: true);
    }

    public bool HasAnimation(string tag) => LiveLayers.Any(layer => UIAnimator.HasAnimation(layer.Node, tag));

    /// <summary>Calls back after at least one frame, when none of the layers plays an animation of its life cycle.</summary>
    public IEnumerator WaitForAnimations(Action callback)
    {
        yield return null;
        while (IsBeingCovered?.Invoke() == true)
            yield return null;
        foreach (var layer in LiveLayers)
            yield return UIAnimator.WaitForAnimationsByPrefix(layer.Node, AnimationTagPrefix);
        callback();
    }

    public override string ToString() => $"the view {Name}";

    /// <summary>What an interruption has left running is covered once another view takes its place or comes over it.</summary>
    void CoverInterrupted(IView toView)
    {
        if (IsInterruption && Order > 1 && Director.Views[Order - 2] is not BaseView { IsPlayback: true })
            Director.Views[Order - 2].OnPause(toView);
    }

    void Animate(string tag, Action finish)
    {
        if (State != ViewState.Terminated)
            State = ViewState.Animated;
        PlayLayerAnimations(tag);
        animationWait.Start(Screen, WaitForAnimations(finish));
    }

    void Disappear(Disappearance how)
    {
        // What lies below must be built anew first. Until it is there this view stays in its place, and plays its exit over it.
        if (Director.RunningTransition is { OperationType: ViewOperationType.PopResume, ToView.IsNeedsLoad: true })
        {
            delayed = how with { DelayedTag = how.Tag };
            return;
        }
        if (!WantsToDelayDisappearAnimation && !HasAnimation(how.DelayedTag))
        {
            Animate(how.Tag, how.Finish);
            return;
        }
        delayed = how;
        if (!WantsToDelayDisappearAnimation)
            PlayLayerAnimations(how.Tag);
    }

    void PlayDelayedDisappearance()
    {
        if (delayed is not { } how)
            return;
        delayed = null;
        Animate(how.DelayedTag, how.Finish);
    }

    void FinishEnter()
    {
        PublishMessageToLayers(new FinishEnterAnimation(this));
        if (IsTopView)
            Timers.After(0, () => PublishMessageToLayers(new DelayFinishEnterAnimation(this))).AddTo(Screen);
        State = ViewState.Active;
    }

    void FinishResume()
    {
        PublishMessageToLayers(new FinishResumeAnimation(this));
        State = ViewState.Active;
    }

    void FinishPause()
    {
        PublishMessageToLayers(new FinishPauseAnimation(this));
        SetLayersActive(false);
        State = ViewState.Paused;
    }

    void FinishExit()
    {
        PublishMessageToLayers(new FinishExitAnimation(this));
        DestroyLayers();
        State = ViewState.Terminated;
    }

    sealed record Disappearance(string Tag, string DelayedTag, Action Finish);
}
