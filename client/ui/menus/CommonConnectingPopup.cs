namespace Pellox.Common;

/// <summary>Says that a map is being connected, and lets the player give up.</summary>
[CreatedAtLoad]
public sealed class CommonConnectingPopup : Component
{
    [Below] public CommonPushButton button = null!;

    protected override void OnCreated()
    {
        Node.SetActive(false);
        Broker.Default.Subscribe<ConnectingPopupActiveMessage>(message => Node.SetActive(message.IsActive)).AddTo(this);
        button.OnClickUp.AddListener(() =>
        {
            Node.SetActive(false);
            Broker.Default.Publish(new ClickCancelConnectingPopupMessage());
        });
    }
}
