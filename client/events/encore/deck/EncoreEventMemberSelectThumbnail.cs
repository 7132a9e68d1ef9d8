/*
 * Shows one place of a cast and publishes itself when clicked or held. The listener works out the
 * place from the thumbnail and the member from Unit, which is null for an empty place.
 */
namespace Korvane.Town.Live.GameEvent;

// On the Town's broker.
public readonly record struct EncoreEventMemberSelectThumbnailMessage(EncoreEventMemberSelectThumbnail Thumbnail);

public readonly record struct EncoreEventMemberHeldThumbnailMessage(EncoreEventMemberSelectThumbnail Thumbnail);

/// <summary>One place of the player's cast or of a rival's, to click and to hold.</summary>
public sealed class EncoreEventMemberSelectThumbnail : Component
{
    public EncoreEventMemberFace member = null!;
    public CommonHoldButton cellButton = null!;
    public CommonDragButton? dragButton;

    public GameEventEncoreEventUnit? Unit { get; private set; }

    public void Setup(GameEventEncoreEventUnit? unit, bool isSelected)
    {
        Unit = unit;
        member.Setup(unit);
        // An empty place can't be dragged, so a drag that starts here has a unit.
        dragButton?.IsDrag = unit is not null;
        cellButton.Button.SetStateOn(isSelected, isIgnoreEvent: true);
    }

    protected override void OnCreated()
    {
        // Where there is a drag button, clicks come from it instead; holds come from cellButton
        // either way.
        var clicked = dragButton?.OnClickEvent ?? cellButton.OnClicked;
        clicked.AddListener(() => TownBroker.Current.Publish(new EncoreEventMemberSelectThumbnailMessage(this)));
        cellButton.OnHoldOnce.AddListener(() => TownBroker.Current.Publish(new EncoreEventMemberHeldThumbnailMessage(this)));
    }
}
