/*
 * Queues notices and shows them one at a time. Publish only adds to the queue, and OnUpdate starts
 * the next notice once the routine of the last has ended.
 */
namespace Pellox.Development;

/// <summary>The developers' notices, one after the other, in real time.</summary>
public sealed class UIToast : Component
{
    public CommonPushButton bgButton = null!;
    public Text titleText = null!;
    public Text messageText = null!;
    public float showTimeSec = 5;
    public float hideFadeDuration = 0.3f;

    readonly Queue<ToastInfo> toastQueue = [];
    readonly RoutineSlot showing = new();
    Action? currentClickAction;

    public void Publish(string title, string message, Action? onClick = null) => toastQueue.Enqueue(new(title, message, onClick));

    /// <summary>
    /// Runs the action of the notice on show, if it has one. The notice still stays for its full
    /// time.
    /// </summary>
    public void OnClickAction() => currentClickAction?.Invoke();

    protected override void OnCreated() => bgButton.OnClickUp.AddListener(OnClickAction);

    protected override void OnUpdate()
    {
        if (!showing.IsRunning && toastQueue.TryDequeue(out var next))
            showing.Start(this, Show(next));
    }

    IEnumerator Show(ToastInfo toast)
    {
        (titleText.Value, messageText.Value, currentClickAction) = toast;
        bgButton.Node.SetActive(true);
        for (var left = showTimeSec + hideFadeDuration; left > 0; left -= Time.UnscaledDelta)
        {
            // The ratio stays above 1 until the last 0.3 seconds, so the notice is opaque until
            // then. With 0.15 left, alpha is 0.5.
            bgButton.Node.Alpha = Math.Min(1, left / hideFadeDuration);
            yield return null;
        }
        bgButton.Node.SetActive(false);
    }

    sealed record ToastInfo(string Title, string Message, Action? OnClickAction);
}
