/*
 * Keeps one door selected without a common owner: the door that is switched on publishes its id,
 * and the others switch themselves off when they hear it.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>A door. At most one is selected, and its picture bobs.</summary>
public sealed class FooterButton : MenuComponent
{
    public CommonPushButton button = null!;
    public Tween entrance = null!;
    public Tween selectedAnimation = null!;

    public CommonPushButton Button => button;

    public void OnSelected(bool isSelected)
    {
        // Without a change nothing is published and the animation does not start over.
        if (isSelected == button.IsOn)
            return;
        button.SetStateOn(isSelected);
        if (!isSelected)
        {
            selectedAnimation.Rewind();
            return;
        }
        Publish(new SelectedFooterButton(Node.Id));
        selectedAnimation.PlayAnimation();
    }

    protected override void OnCreated() => On<SelectedFooterButton>(message =>
    {
        // The sender hears its own message too and must skip it. Switching off publishes nothing,
        // so the messages end here.
        if (message.InstanceId != Node.Id)
            OnSelected(false);
    });
}
