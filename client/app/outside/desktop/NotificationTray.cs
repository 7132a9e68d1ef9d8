namespace Pellox.Outside;

/// <summary>The corner in which notifications slide in. They go by themselves, and the oldest makes room.</summary>
public sealed class NotificationTray : Component
{
    public Node slips = null!;
    [Below, Prototype] public NotificationSlip slip = null!;
    public int mostSlips = 3;

    readonly List<NotificationSlip> shown = [];

    public static void Show(string title, string text) =>
        (ComponentLocator.GetOrNull<NotificationTray>() ?? StandIn.Open<NotificationTray>()).Add(title, text);

    void Add(string title, string text)
    {
        shown.RemoveAll(other => other.IsDestroyed);
        if (shown.Count == mostSlips)
            shown[0].Node.DestroyNow();
        shown.Add(slip.Copy(slips));
        shown[^1].Show(title, text);
    }
}
