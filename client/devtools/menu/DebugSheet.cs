namespace Pellox.Development;

/// <summary>While it shows, the back key stands for its button, and the game below hears nothing of it.</summary>
public sealed class DebugSheet : Component
{
    public CommonPushButton closeButton = null!;

    protected override void OnEnabled() =>
        Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: true, Node.GetAbove<Canvas>(), closeButton.Click));

    protected override void OnDisabled() => Broker.Default.Publish(new BackButtonScreenOverlayMessage(this, IsAdd: false));
}
