/*
 * Shows one planned notification with its time and text. The button's listener is added once and
 * calls what fire holds at that moment, so another Setup replaces the action and does not add a
 * second.
 */
using Pellox.Outside;

namespace Pellox.Development;

public sealed class GalleryReminderCell : InfiniteGridCell
{
    public Text timeText = null!;
    public Text bodyText = null!;
    public CommonPushButton fireButton = null!;

    Action? fire;

    public void Setup(Notification notification, Action<Notification> onFire)
    {
        timeText.Value = $"{notification.FireAt:yyyy-MM-dd HH:mm zzz}";
        bodyText.Value = notification.Text;
        fire = () => onFire(notification);
    }

    protected override void OnCreated() => fireButton.OnClickUp.AddListener(() => fire?.Invoke());
}
