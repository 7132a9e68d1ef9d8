namespace Pellox.Views;

/// <summary>
/// The backdrop of a popup. The screen below is switched off, so a sharp picture stands in for it, and a veil over that picture fades
/// in and out with the popup. A popup that has a veil of its own keeps that one.
/// </summary>
public sealed class ScreenTransition : Component, IUIAnimation
{
    public CanvasGroup imageFader = null!;
    public Veil veil = null!;
    public float fadeInSeconds = 0.22f;
    public float fadeOutSeconds = 0.16f;

    Action? onCaptured;
    bool isCaptured;
    Tweener? leaving;
    RawImage? inherited;

    /// <summary>None if the curtain was in the way.</summary>
    public RawImage? CapturedImage { get; private set; }

    public CanvasGroup ImageFader => imageFader;

    public string[] AnimationTags { get; private set; } = [];
    public string[] SkipAnimationTags => [];
    public bool ActsInInactive => false;
    public bool IsPlaying => leaving is { IsPlaying: true };

    /// <summary>Calls back once the picture exists: the moment to show what must not be in it.</summary>
    public ScreenTransition OnCaptured(Action? action)
    {
        if (isCaptured)
            action?.Invoke();
        else
            onCaptured += action;
        return this;
    }

    public void PlayAnimation() => leaving = FadeVeil(0, fadeOutSeconds);

    // Whatever else stops with the exit, the veil goes on lifting.
    public void StopAnimation() { }

    public void SkipAnimation() => leaving?.Complete();

    internal void Capture()
    {
        veil.Node.SetActive(false);
        if (ComponentLocator.GetOrNull<CommonOverlayObjects>() is { CurrentState: not FadeState.None })
            Timers.After(0, FinishCapture).AddTo(this);
        else
            CapturedImage = Korvane.Engine.Capture.Blurred(Node, FinishCapture, blur: 0);
    }

    internal ScreenTransition BlurOnceCaptured(float seconds) => OnCaptured(() =>
    {
        veil.Node.SetActive(true);
        if (seconds > 0)
            Tweens.FromTo(imageFader, imageFader.Alpha = 0, 1, seconds, alpha => imageFader.Alpha = alpha);
    });

    /// <summary>A popup that replaces another takes over its picture: a new one would show the old popup, and its dusk twice.</summary>
    internal void Inherit(ScreenTransition? former)
    {
        inherited = former?.CapturedImage;
        inherited?.Node.SetParent(Node);
        inherited?.Node.SetAsFirstSibling();
    }

    /// <summary>Goes into the popup's layer, to sink with it under later screens and be destroyed with it.</summary>
    internal void StandBehind(Layer layer, bool isBackButton)
    {
        veil = layer.Node.GetBelow<Veil>() ?? veil;
        Node.SetParent(layer.Node);
        Node.SetAsFirstSibling();
        Node.Rect.IgnoreLayout = true;
        AnimationTags = [BaseView.ExitAnimationTag];

        veil.Node.SetActive(true);
        if (isBackButton)
            veil.Node.GetOrAdd<ClickArea>().OnClick.AddListener(static () => Broker.Default.Publish(new BackgroundButtonMessage()));
        if (inherited is null)
        {
            veil.Alpha = 0;
            FadeVeil(1, fadeInSeconds);
            return;
        }
        CapturedImage?.Node.Destroy();
        CapturedImage = inherited;
    }

    Tweener FadeVeil(float end, float seconds)
    {
        Tweens.Kill(this);
        return Tweens.To(this, () => veil.Alpha, alpha => veil.Alpha = alpha, end, seconds);
    }

    void FinishCapture()
    {
        isCaptured = true;
        if (!IsDestroyed)
            onCaptured?.Invoke();
    }
}
