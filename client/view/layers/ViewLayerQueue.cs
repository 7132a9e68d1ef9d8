namespace Pellox.Views;

/// <summary>A screen has returned while nothing was left in the <see cref="ViewLayerQueue"/>.</summary>
public readonly record struct ViewLayerQueueEmptyMessage;

/// <summary>
/// Shows views one after the other, each when the one before has closed: enqueue them all, then call <see cref="Dequeue"/> once.
/// It removes itself at the end.
/// </summary>
public sealed class ViewLayerQueue : Component
{
    const float SecondsAfterPopup = 0.3f;

    readonly Queue<IView> queue = [];
    IView? dequeueView;
    IView? currentView;
    IView? lastReturned;

    /// <summary>The view that will be pushed at the end of this frame.</summary>
    public string? DequeueViewName => dequeueView?.Name;

    static TapBlocker? TapBlocker => ComponentLocator.GetOrNull<TapBlocker>();

    public void Enqueue(string viewName, Properties? properties = null)
    {
        var view = ViewDirector.Current.CreateView(viewName);
        view.Properties = properties ?? [];
        Enqueue(view);
    }

    public void Enqueue(IView? view)
    {
        if (view is not null)
            queue.Enqueue(view);
    }

    public void Dequeue()
    {
        if (!queue.TryDequeue(out var next))
            return;
        dequeueView = next;
        // A key pressed in the rest of this frame would still reach the screen below.
        TapBlocker?.Block(this);
    }

    public bool Any() => queue.Count > 0;

    protected override void OnCreated() => Broker.Default.Subscribe<LayerResumeFrom>(message => OnReturn(message.View)).AddTo(this);

    protected override void OnLateUpdate()
    {
        if (dequeueView is null)
            return;
        (currentView, dequeueView) = (dequeueView, null);
        ViewDirector.Current.Push(currentView);
        TapBlocker?.Unblock(this);
    }

    void OnReturn(IView? returned)
    {
        // One return arrives once for each layer of the view below.
        if (returned == lastReturned)
            return;
        lastReturned = returned;

        if (queue.Count == 0 && dequeueView is null)
        {
            // Gone first, so that a listener that queues more views gets a new queue instead of losing them with this one.
            Node.DestroyNow();
            Broker.Default.Publish(new ViewLayerQueueEmptyMessage());
        }
        else if (returned == currentView)
            StartRoutine(DequeueAfter(returned));
    }

    IEnumerator DequeueAfter(IView? returned)
    {
        if (returned is PopupView)
        {
            TapBlocker?.Block(this);
            yield return Wait.Seconds(SecondsAfterPopup);
            TapBlocker?.Unblock(this);
        }
        Dequeue();
    }
}
