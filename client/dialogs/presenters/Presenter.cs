namespace Korvane.Common;

/// <summary>
/// Something that comes over the current screen by itself, without being a view. It lies above the popups that are open and below
/// those opened later, takes the back key, and cannot be put away in its first moment, when a click was meant for something else.
/// Each waits until the others have gone.
/// </summary>
public abstract class Presenter : Component
{
    public Node showObject = null!;
    public CommonPushButton closeButton = null!;
    public Timeline timeline = null!;
    public Canvas canvas = null!;
    public float availableCloseWaitTime = 1.2f;

    static Presenter? onScreen;

    bool isCurtainRise;
    bool isAvailableClose;
    IDisposable? firstMoment;
    WalletItem[]? resumeWalletItems;
    bool hasWallet;

    static Presenter() => MainLoop.Resetting += () => onScreen = null;

    /// <summary>The one that is shown.</summary>
    public static Presenter? OnScreen => onScreen is { IsDestroyed: false } ? onScreen : null;

    public bool IsShow => showObject.ActiveInHierarchy;
    public virtual bool CanClose => isAvailableClose;

    /// <summary>The curtain has risen, and a view is at rest on top.</summary>
    public bool IsStandbyView => isCurtainRise && ViewDirector.Current is { IsIdle: true, TopView.State: ViewState.Active };

    protected static bool IsBattleScene => ViewDirector.Current.Views.Any(static view => view.Name == "Battle");

    public abstract void OnClickClose();

    protected override void OnCreated()
    {
        showObject.SetActive(false);
        closeButton.OnClickUp.Where(_ => CanClose).Subscribe(_ => OnClickClose()).AddTo(this);
        On<FinishedCurtainRising>(_ => isCurtainRise = true);
    }

    protected void On<T>(Action<T> handler) => Broker.Default.Subscribe(handler).AddTo(this);

    /// <summary>Appears, or begins again.</summary>
    /// <param name="voice">Spoken by the player's favourite once the first moment is over.</param>
    protected void Appear(VoicePlayType voice = VoicePlayType.None)
    {
        canvas.Order = 1 + ViewDirector.Current.Views.OfType<BaseView>().SelectMany(view => view.Layers).Select(layer => layer.CanvasPanel)
            .Where(other => other.Layer == canvas.Layer).Select(other => other.Order).DefaultIfEmpty().Max();
        onScreen = this;
        Input.Focus = null;
        CommonPushButton.CancelPress();
        showObject.SetActive(true);
        timeline.Stop();
        timeline.Play();
        isAvailableClose = false;
        firstMoment?.Dispose();
        firstMoment = Timers.After(availableCloseWaitTime, () =>
        {
            isAvailableClose = true;
            voice.Play(EntityRepository.GetOrNull<PlayerEntity>()?.FavoriteSubUnitId ?? 0);
        }, Clock.Unscaled).AddTo(this);
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: false));
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: true, canvas, OnBackKey));
    }

    protected void Disappear()
    {
        firstMoment?.Dispose();
        isAvailableClose = false;
        onScreen = null;
        showObject.SetActive(false);
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: false));
    }

    /// <summary>Shows these in the wallet bar, or hides it. What it showed before the first call comes back in the end.</summary>
    protected void BorrowWalletBar(WalletItem[]? items)
    {
        if (!hasWallet)
            (hasWallet, resumeWalletItems) = (true, ComponentLocator.GetOrNull<CommonWalletBar>()?.CurrentItems);
        Broker.Default.Publish(new ActiveWalletBar(items is not null, items));
    }

    protected void ReturnWalletBar()
    {
        Broker.Default.Publish(new ActiveWalletBar(resumeWalletItems is not null, resumeWalletItems));
        (hasWallet, resumeWalletItems) = (false, null);
    }

    void OnBackKey()
    {
        if (!CanClose)
            return;
        closeButton.PlaySe();
        OnClickClose();
    }
}
