namespace Pellox.Common;

/// <summary>Sparkles once at the place in the world that a message names.</summary>
[CreatedAtLoad]
public sealed class TriangleTapEffect : Component
{
    public Tween animation = null!;

    protected override void OnCreated()
    {
        Node.SetActive(false);
        animation.Done.AddListener(() => Node.SetActive(false));
        Broker.Default.Subscribe<ActiveCommonTriangleAnimationMessage>(message =>
        {
            Node.SetActive(true);
            Node.Rect.WorldPosition = message.Position;
            animation.PlayAnimation();
        }).AddTo(this);
    }
}
