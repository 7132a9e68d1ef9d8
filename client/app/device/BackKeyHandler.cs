namespace Pellox.Common;

/// <summary>
/// Gives the back key to the topmost overlay that asked for it, or else to the screen; to nobody while the game is busy or somebody
/// holds it back.
/// </summary>
public sealed class BackKeyHandler : Component
{
    const double NextSendSeconds = 0.5;

    readonly Holders suppressors = new();
    readonly List<ScreenOverlay> overlays = [];
    double deafUntil;

    sealed record ScreenOverlay(Component Publisher, SortingLayer Layer, int OrderInLayer, Action? OnClick);

    /// <summary>Raised before the screen hears of the key, for whoever records the input.</summary>
    public static event Action<IView>? PassingToScreen;

    // A poll in the background leaves the back button to the pointer, and so the key as well.
    static bool IsBusy => ComponentLocator.Get<TapBlocker>().IsBlocking || (TaskQueue.Current is var queue && queue.HasTasks()
        && (queue.WaitingCount > 0 || queue.HasFailureTask() || queue.ExecutedTask?.TaskProperty is not ApiRequestTaskProperty));

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        Broker.Default.Subscribe<BackButtonSuppressMessage>(message => suppressors.Set(message.Publisher, message.IsSuppress)).AddTo(this);
        Broker.Default.Subscribe<BackButtonScreenOverlayMessage>(OnBackButtonScreenOverlay).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (!Input.WasPressed(Key.Escape) || Time.Unscaled < deafUntil)
            return;
        deafUntil = Time.Unscaled + NextSendSeconds;
        OnBack();
    }

    void OnBackButtonScreenOverlay(BackButtonScreenOverlayMessage message)
    {
        overlays.RemoveAll(overlay => overlay.Publisher.IsDestroyed || (!message.IsAdd && overlay.Publisher == message.Publisher));
        if (message is { IsAdd: true, Canvas: { } canvas })
            overlays.Add(new(message.Publisher, canvas.Layer, canvas.Order, message.OnClick));
    }

    void OnBack()
    {
        var director = ComponentLocator.GetOrNull<ViewDirector>();
        // The screen under an interruption still listens.
        if (director is not { IsTransitionRunning: false, TopView: BaseView { State: ViewState.Active, IsInterruption: false } view })
            return;
        // The dialog of a failure is there to be answered while its request holds up everything else.
        var isFailure = view.Layers.Any(static layer => layer.CanvasPanel.Layer == SortingLayer.ErrorAndMaintenance);
        if ((suppressors.Any || IsBusy) && !isFailure)
            return;
        if (GetScreenOverlay(view) is { } overlay)
        {
            overlay.OnClick?.Invoke();
            return;
        }
        PassingToScreen?.Invoke(view);
        Broker.Default.Publish(new BackButtonMessage());
    }

    ScreenOverlay? GetScreenOverlay(BaseView view)
    {
        var topmost = overlays.Where(overlay => overlay.Publisher.IsAlive()).OrderBy(overlay => overlay.Layer).LastOrDefault();
        var screen = view.Layers.Select(layer => layer.CanvasPanel).MaxBy(canvas => canvas.Layer);
        if (topmost is null || screen is null)
            return topmost;
        return (topmost.Layer, topmost.OrderInLayer).CompareTo((screen.Layer, screen.Order)) >= 0 ? topmost : null;
    }
}
