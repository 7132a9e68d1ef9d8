namespace Pellox.Views;

/// <summary>
/// The base of every screen. It turns its view's messages into hooks, and blocks taps while the layer comes and goes. A covered
/// layer is switched off and hears nothing.
/// </summary>
public abstract class ViewLayer : Component, IViewLayer
{
    readonly CompositeDisposable subscriptions = [];
    Layer? layer;
    bool isInitializedOnce;
    bool isAppearOnce;
    string? resumeFromName;
    Properties? resumeFromProperties;

    static ViewLayer() => MainLoop.Resetting += () => IsBlockResume = false;

    /// <summary>While set, no layer is told that it resumes, so that the screen under a retry dialog does not ask again.</summary>
    public static bool IsBlockResume { get; set; }

    /// <summary>Set before <see cref="InitializeOnce"/>. A layer that is opened alone has none.</summary>
    public View? View { get; private set; }

    public Layer Layer => layer ??= Node.GetOrAdd<Layer>();
    public Properties Properties => View?.Properties ?? Layer.Properties;

    /// <summary>The latest resume brought the layer back after it had been unloaded.</summary>
    public bool IsRestoredView { get; private set; }

    public Canvas CanvasPanel => Layer.CanvasPanel;
    public CanvasGroup CanvasPanelGroup => Layer.CanvasPanelGroup;
    public Vector2 ReferenceResolution => Layer.RectSize;

    /// <summary>Despite its name, the units of the layout that one pixel of the window covers.</summary>
    public float ScreenPixelPerUIPixel => ReferenceResolution.Y / Display.PixelHeight;

    protected static Screen UIScreen => ComponentLocator.Get<Screen>();
    protected static ViewDirector ViewDirector => ViewDirector.Current;

    /// <summary>It only shows something to be watched, so it halts even under a retry dialog, and has no request to repeat.</summary>
    public virtual bool IsPlayback => false;

    IView? IViewLayer.IView { get => View; set => View = value as View; }
    Layer IViewLayer.Layer { get => Layer; set => layer = value; }

    public virtual bool HasLoaded() => true;

    /// <summary>Pops this view and never another. False if it is closing already, or has to wait for the views above it.</summary>
    public bool CloseView(Properties? answer = null)
    {
        if (View is null)
            return false;
        if (ViewDirector.Close(View, answer))
            return true;
        CloseViewWhenOnTop(answer);
        return false;
    }

    /// <summary>Closes once the views above have gone: for a screen whose first request has been given up.</summary>
    public void CloseViewWhenOnTop(Properties? answer = null) => RoutineRunner.Run(CloseWhenOnTop(answer), this);

    /// <summary>Whether the message is this layer's own copy of one from its view.</summary>
    public bool IsMyselfView<T>(T message) where T : ILayerMessage => message.Publisher == Layer && message.View?.Name == View?.Name;

    /// <summary>Once, while the view is still loading and all widgets of the layer have been created.</summary>
    protected virtual void InitializeOnce() { }

    protected virtual void OnLayerEnter() { }
    protected virtual void OnLayerResume() { }

    /// <summary>It resumes with new objects, after the old ones were unloaded deep in the stack.</summary>
    protected virtual void OnLayerRestore() { }

    // Appearing is entering or resuming; disappearing is exiting or pausing.
    protected virtual void OnLayerAppearOnce() { }
    protected virtual void OnLayerAppear() { }
    protected virtual void OnLayerExit() { }
    protected virtual void OnLayerPause() { }
    protected virtual void OnLayerDisappear() { }
    protected virtual void OnFinishEnterAnimation() { }
    protected virtual void OnFinishResumeAnimation() { }
    protected virtual void OnFinishAppearAnimation() { }
    protected virtual void OnFinishExitAnimation() { }
    protected virtual void OnFinishPauseAnimation() { }
    protected virtual void OnFinishDisappearAnimation() { }

    /// <summary>The view above has closed with this answer.</summary>
    protected virtual void OnLayerResumeFrom(string viewName, Properties? properties) { }

    /// <summary>With the latest answer, which may stem from an earlier return.</summary>
    protected virtual void OnFinishResumeAnimationFrom(string? viewName, Properties? properties) { }

    // For layers of resident views, several times with the same value at the start of each transition.
    protected virtual void OnLayerVisible(bool isVisible) { }
    protected virtual void OnLayerTransitionEnterName(string? viewName) { }

    protected void BlockTouch()
    {
        if (View is not ResidentView)
            ComponentLocator.GetOrNull<TapBlocker>()?.Block(this);
    }

    protected void UnblockTouch() => ComponentLocator.GetOrNull<TapBlocker>()?.Unblock(this);

    protected override void OnEnabled()
    {
        OnOwn<LayerEnter>(_ => Enter());
        OnOwn<LayerResume>(message => Resume(message.View.IsRestore));
        OnOwn<LayerExit>(_ => Disappear(OnLayerExit));
        OnOwn<LayerPause>(_ => Disappear(OnLayerPause));
        subscriptions.Add(Broker.Default.Subscribe<LayerResumeFrom>(ResumeFrom));
        subscriptions.Add(Broker.Default.Subscribe<TransitionEnter>(BeginTransition));
        OnOwn<FinishEnterAnimation>(_ => FinishEnter());
        OnOwn<FinishResumeAnimation>(_ => FinishResume());
        OnOwn<FinishExitAnimation>(_ => FinishDisappear(OnFinishExitAnimation));
        OnOwn<FinishPauseAnimation>(_ => FinishDisappear(OnFinishPauseAnimation));
        if (!isInitializedOnce)
            Initialize();
    }

    protected override void OnDisabled() => subscriptions.Clear();

    void OnOwn<T>(Action<T> handler) where T : struct, ILayerMessage => subscriptions.Add(Broker.Default.Subscribe<T>(message =>
    {
        if (IsMyselfView(message))
            handler(message);
    }));

    IEnumerator CloseWhenOnTop(Properties? answer)
    {
        yield return Wait.Until(() => View is { IsTopView: true } && ViewDirector.IsIdle);
        CloseView(answer);
    }

    void Initialize()
    {
        isInitializedOnce = true;
        try
        {
            InitializeOnce();
        }
        catch (Exception exception)
        {
            Log.Error($"{this} failed in {nameof(InitializeOnce)}.", exception);
            View?.Fail(ViewFailure.Broken);
        }
    }

    void Enter()
    {
        BlockTouch();
        OnLayerEnter();
        Appear();
    }

    void Resume(bool isRestore)
    {
        if (IsResumeBlocked("OnLayerResumeImpl"))
            return;
        BlockTouch();
        OnLayerResume();
        IsRestoredView = isRestore && !isAppearOnce;
        if (IsRestoredView)
            OnLayerRestore();
        Appear();
        if (IsRestoredView)
            View?.RestoreLists(Node);
    }

    void Appear()
    {
        if (!isAppearOnce)
            OnLayerAppearOnce();
        isAppearOnce = true;
        OnLayerAppear();
    }

    // This block is never lifted: the tap blocker drops it when the layer is switched off or destroyed.
    void Disappear(Action hook)
    {
        BlockTouch();
        hook();
        OnLayerDisappear();
    }

    void ResumeFrom(LayerResumeFrom message)
    {
        if (message.Publisher != Layer || message.View?.Name is not { } name || name == View?.Name)
            return;
        if (IsResumeBlocked("OnLayerResumeFromImpl") || View is not { IsTopView: true })
            return;
        OnLayerResumeFrom(name, message.Properties);
        (resumeFromName, resumeFromProperties) = (name, message.Properties);
        Broker.Default.Publish(new OnLayerResumeWithPropertiesMessage(name, message.Properties));
    }

    void BeginTransition(TransitionEnter message)
    {
        if (IsDestroyed || View is not ResidentView resident || message.View?.Name == resident.Name)
            return;
        OnLayerVisible(resident.IsNextVisibled(message.ToView));
        OnLayerTransitionEnterName(message.ToView?.Name);
    }

    void FinishEnter()
    {
        UnblockTouch();
        OnFinishEnterAnimation();
        OnFinishAppearAnimation();
    }

    void FinishResume()
    {
        UnblockTouch();
        if (IsResumeBlocked("OnFinishResumeAnimationImpl"))
            return;
        OnFinishResumeAnimation();
        OnFinishResumeAnimationFrom(resumeFromName, resumeFromProperties);
        OnFinishAppearAnimation();
    }

    void FinishDisappear(Action hook)
    {
        hook();
        OnFinishDisappearAnimation();
    }

    bool IsResumeBlocked(string step)
    {
        var isBlocked = IsBlockResume && !IsPlayback;
        if (isBlocked)
            Log.Info($"IsBlock: {step}\n");
        return isBlocked;
    }
}
