/*
 * Shows the rank-up screen and tells its caller when it is gone. Play stores the callback, shows
 * the node and announces an overlay with Hide as its action; the close button calls Hide as well.
 * Hide withdraws the overlay before it runs the callback.
 */
namespace Korvane.Common.Vip;

/// <summary>Celebrates a new Patron Rank, until a click or the back key.</summary>
public sealed class VipRankUpEffect : Component
{
    public CommonPushButton closeButton = null!;
    public Text beforeRankText = null!;
    public Text afterRankText = null!;
    public Text rankText = null!;
    public Canvas canvas = null!;

    Action? onHide;

    public void Play(int beforeRank, int afterRank, Action onHidden)
    {
        onHide = onHidden;
        Node.SetActive(true);
        beforeRankText.Set(beforeRank);
        afterRankText.Set(afterRank);
        rankText.Set(afterRank);
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: true, canvas, Hide));
        SeType.VipRankUp.Play();
    }

    public void Hide()
    {
        // Repeats the component, canvas and action given in Play, with IsAdd turned off, to
        // withdraw that entry.
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: false, canvas, Hide));
        Node.SetActive(false);
        onHide?.Invoke();
    }

    protected override void OnCreated() => closeButton.OnClickUp.AddListener(Hide);
}
