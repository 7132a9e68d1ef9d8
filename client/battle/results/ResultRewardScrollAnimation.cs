namespace Korvane.Town.Battle;

/// <summary>Rolls a list of rewards that is longer than its window to the end, when the panel's timeline says so.</summary>
public sealed class ResultRewardScrollAnimation : Component
{
    public Node mask = null!;
    public Node container = null!;

    /// <summary>Units a second.</summary>
    public float speed = 120;

    /// <summary>The window is as high as the list, up to this.</summary>
    public float mostHeight;

    public float delay = .2f;
    public Ease ease;

    protected override void OnCreated() => this.WhileShowing<UITimelineMessage>(message =>
    {
        if (message.MessageType != PublishMessageType.Scroll)
            return;
        Rewind();
        if (container.Rect.Size.Y - mask.Rect.Size.Y is > 0 and var overflow)
            container.ShiftTo(new(0, overflow), overflow / speed).SetEase(ease).SetDelay(delay);
    });

    protected override void OnEnabled() => Rewind();

    void Rewind()
    {
        Tweens.Kill(container);
        (container.Rect.Offset, mask.Rect.Height) = (default, Math.Min(mostHeight, container.Rect.Size.Y));
    }
}
