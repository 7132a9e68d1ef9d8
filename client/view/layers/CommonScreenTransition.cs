namespace Pellox.Views;

/// <summary>The resident layer that dresses transitions: a new screen comes behind a short fade, a popup over a blurred picture.</summary>
public sealed class CommonScreenTransition : ViewLayer
{
    const float FadeOutDuration = 0.1f;

    public float fadeInDuration = 0.1f;
    public Fader fader = null!;
    [Below, Prototype] public ScreenTransition blurTemplate = null!;

    readonly RoutineSlot fade = new();

    /// <summary>The picture of the covered screen, until the popup that it was taken for is there to carry it.</summary>
    ScreenTransition? backdrop;

    int transitionId;
    bool isTransitionExit;
    bool isCompletedFadeOut;

    /// <summary>A blurred picture of the screen for an overlay of the caller's, who destroys its object when that closes.</summary>
    public ScreenTransition CaptureBlurScreen(Node parent, float fadeDuration = 0)
    {
        Broker.Default.Publish(new PreparationCaptureBlurScreen());
        return Capture(parent).BlurOnceCaptured(fadeDuration);
    }

    public void CommonFadeOut()
    {
        isCompletedFadeOut = false;
        fader.FadeOut(FadeOutDuration, () => isCompletedFadeOut = true);
    }

    public void CommonFadeIn() => fader.FadeIn(fadeInDuration);

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<TransitionEnter>(OnTransitionEnter).AddTo(this);
        Broker.Default.Subscribe<ViewEnter>(message => HandOverBackdrop(message.View)).AddTo(this);
        Broker.Default.Subscribe<TransitionExit>(_ => isTransitionExit = true).AddTo(this);
    }

    void OnTransitionEnter(TransitionEnter message)
    {
        if (message.Id == transitionId)
            return;
        transitionId = message.Id;
        if (message.ToView is View { ScreenTransition: ScreenTransitionType.Fade } screen)
            BeginFade(message.View as View, screen);
        else if (message.ToView is View { ScreenTransition: ScreenTransitionType.Blur })
            BeginBlur(message.OperationType);
    }

    void BeginFade(View? from, View to)
    {
        // A sheet lies above what covers a screen.
        CanvasPanel.Layer = from is PopupView ? SortingLayer.FrontTop : SortingLayer.FrontEffect;
        var isNew = to.State == ViewState.Initial;
        if (from is PopupView && (isNew || to.IsDisableDisappearAnimation))
            from.DelayDisappearAnimation();

        var isQuiet = from?.Name == to.Name || from is PopupView { IndexEntry: not { IsForceTransitionScreenFadeFromPopup: true } };
        if (isQuiet || !isNew || !fader.IsActiveAndEnabled)
            return;
        fade.Start(this, FadeProcess());
        from?.IsBeingCovered = () => fade.IsRunning && !isCompletedFadeOut;
    }

    IEnumerator FadeProcess()
    {
        isTransitionExit = false;
        CommonFadeOut();
        yield return Wait.Until(() => isTransitionExit && isCompletedFadeOut);
        CommonFadeIn();
    }

    void BeginBlur(ViewOperationType operation)
    {
        CanvasPanel.Layer = SortingLayer.FrontTop;
        Broker.Default.Publish(new PreparationScreenTransition());
        if (operation != ViewOperationType.PushEnter)
            return;

        // A popup on the heels of a new screen would otherwise keep that screen's fade as its backdrop.
        if (fader.IsActiveAndEnabled)
        {
            fade.Stop();
            fader.FadeIn(0);
        }
        backdrop?.Node.Destroy();
        backdrop = Capture(Node);
        if (ViewDirector.Views.TakeLast(ViewDirector.RunningTransition?.PopCount ?? 0).FirstOrDefault() is PopupView replaced)
            backdrop.Inherit(replaced.Layers.FirstOrDefault()?.Node.GetBelow<ScreenTransition>());
    }

    void HandOverBackdrop(BaseView entered)
    {
        if (backdrop is null || entered is not PopupView)
            return;
        if (entered.Layers is [var first, ..])
            backdrop.StandBehind(first, isBackButton: !entered.IsInterruption);
        else
            backdrop.Node.Destroy();
        backdrop = null;
    }

    ScreenTransition Capture(Node parent)
    {
        var copy = blurTemplate.Copy(parent);
        copy.Capture();
        return copy;
    }
}
