/*
 * Each public method sets off one effect: the purchasing shield, the connecting popup, the
 * curtain, a sparkle, a prompt or a slow dialog. The shield and the curtain go through ForAMoment,
 * which switches them on at once and off again by a timer. OnStart hangs the covers under the
 * gallery's layer, outside this page, so OnDestroyed has to remove them itself.
 */
namespace Pellox.Development;

/// <summary>Sets off what covers a whole screen, and takes it away again.</summary>
public sealed class GalleryCovers : Component
{
    const float WaitSeconds = 1.5f, DownloadSeconds = 20;

    public BackgroundDownloadAnimation dots = null!;
    [Below] public PurchasingShield shield = null!;
    public Node covers = null!;
    public Node next = null!;
    public Node close = null!;

    public void Purchase() => ForAMoment(shield.SetActive);

    public void Connect() => Broker.Default.Publish(new ConnectingPopupActiveMessage(true));

    public void BlackOut() => ForAMoment(isDark => Broker.Default.Publish(new CurtainMessage(isDark, IsAnimation: true)));

    public void Sparkle() => Broker.Default.Publish(new ActiveCommonTriangleAnimationMessage(dots.Node.Rect.WorldPosition));

    /// <summary>Goes from no prompt to the one that leads on, to the one that closes, to none.</summary>
    public void Prompt()
    {
        // Both states are read before either node changes. From none, next appears; from next, it
        // hides and close appears; from close, both end up hidden.
        var (wasNext, wasClose) = (next.ActiveSelf, close.ActiveSelf);
        next.SetActive(!wasNext && !wasClose);
        close.SetActive(wasNext);
    }

    public void AskSlowly() => ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
    {
        Title = LocalizationText.Get("gallery.slow"),
        Message = LocalizationText.Get("gallery.full"),
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get("dialog_button_sell"),
        PrimaryButtonActionAsync = new RoutineTask(TakeAMoment()),
    });

    protected override void OnStart()
    {
        covers.SetParent(Node.GetAbove<DevGalleryLayer>()?.Node ?? Node);
        // No real download feeds the dots, so a tween drives their progress evenly from 0 to 1 in
        // 20 seconds and repeats without end.
        Tweens.FromTo(this, 0f, 1f, DownloadSeconds, dots.SetProgress).SetEase(Ease.Linear).SetLoops(Tweener.Endless);
    }

    protected override void OnDestroyed() => covers.Destroy();

    static IEnumerator TakeAMoment()
    {
        yield return Wait.Seconds(WaitSeconds);
    }

    void ForAMoment(Action<bool> cover)
    {
        cover(true);
        Timers.After(WaitSeconds, () => cover(false)).AddTo(this);
    }
}
