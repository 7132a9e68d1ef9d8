/*
 * Slides one notification in with its entry tween, plays the tween backwards after the given
 * seconds, and destroys itself once it is rewound.
 */
namespace Pellox.Outside;

public sealed class NotificationSlip : Component
{
    public Text titleText = null!;
    public Text bodyText = null!;
    public Tween entry = null!;
    public float seconds = 7;

    /// <param name="title">Without one it bears the game's name.</param>
    public void Show(string title, string text)
    {
        if (title is not "")
            titleText.SetDirectText(title);
        bodyText.Value = text;
        entry.Rewound.AddListener(Node.Destroy);
        entry.PlayAnimation();
        // Tied to the slip, because the tray may destroy it before the time is up.
        Timers.After(seconds, entry.PlayBackward, Clock.Unscaled).AddTo(this);
    }
}
