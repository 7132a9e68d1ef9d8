/*
 * Shows one pairing of icon and border as a toggle that can be turned on by a tap if it is
 * settable. Setup gives it the pair and its state, and turning it on publishes a message from
 * which the receiver reads the pair.
 */
namespace Pellox.Common;

/// <summary>An icon in a border, to choose for one's card.</summary>
public sealed class ProfileThumbnailCell : ToggleCell
{
    public CommonPushButton button = null!;
    public ProfileThumbnail thumbnail = null!;
    public Node goOverlay = null!;
    public string notSettableToastLocalization = "thumbnail.unowned";

    bool isSettable;

    public int IconId { get; private set; }
    public int FrameId { get; private set; }

    public override bool IsOn
    {
        get;
        set
        {
            field = value;
            Node.SetState(States.On, value);
            // A chosen cell takes no more taps, so it cannot be turned off by tapping it again.
            button.IsInteractable = !value;
            if (value)
                PublishMessage();
        }
    }

    public void Setup(int iconId, int frameId, bool isOn, bool isSettable)
    {
        (IconId, FrameId, this.isSettable) = (iconId, frameId, isSettable);
        thumbnail.SetupIconById(iconId);
        thumbnail.SetupIconFrameById(frameId);
        goOverlay.SetActive(!isSettable);
        // Comes last because turning the cell on publishes at once, even during Setup; the ids
        // must by then be those of the new pair.
        IsOn = isOn;
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        if (isSettable)
            IsOn = true;
        else
            this.ShowLocalizedToast(notSettableToastLocalization);
    });
}
