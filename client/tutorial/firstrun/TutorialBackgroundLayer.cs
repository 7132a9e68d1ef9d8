namespace Korvane.Tutorial;

/// <summary>What lies behind the first screens, which bring no place of their own: the harbour, or a plain colour.</summary>
public sealed class TutorialBackgroundLayer : ViewLayer
{
    public Node root = null!;
    public Node goBackground = null!;
    public Image backgroundColorImage = null!;

    protected override void InitializeOnce()
    {
        Broker.Default.Subscribe<ActiveBackgroundMessage>(message => root.SetActive(message.IsActive)).AddTo(this);
        Broker.Default.Subscribe<ActiveBackgroundColorMessage>(message =>
        {
            goBackground.SetActive(!message.IsActive);
            backgroundColorImage.Node.SetActive(message.IsActive);
            backgroundColorImage.Color = message.Color;
        }).AddTo(this);
    }
}
