namespace Korvane.Town.Live.GameEvent;

/// <summary>A number that counts up with a sound, and ends on the exact total however large.</summary>
public sealed class GameEventRewardCountUpAnimation : Component
{
    public Text text = null!;
    public float duration = 0.7f;
    public SeType sound = SeType.GameEventResultRankingEventCountUp;

    /// <summary>If set, it starts by itself at this message of a timeline.</summary>
    public string messageId = "";

    long fromPoint;
    long toPoint;
    int seChannel = -1;

    public bool IsComplete { get; private set; }

    /// <summary>Shows the start, and waits for <see cref="CountUp"/>.</summary>
    public void SetTo(long to, long from = 0)
    {
        (fromPoint, toPoint, IsComplete) = (from, to, false);
        text.Set(from);
    }

    public void CountUp()
    {
        if (IsComplete)
            return;
        seChannel = toPoint == fromPoint ? -1 : sound.Play();
        Tweens.Progress(this, duration, share => text.Set(fromPoint + (long)((toPoint - fromPoint) * (double)share))).OnComplete(Complete);
    }

    public void Complete()
    {
        IsComplete = true;
        Tweens.Kill(this);
        text.Set(toPoint);
        if (seChannel >= 0)
            sound.Stop(seChannel);
        seChannel = -1;
    }

    protected override void OnCreated() => this.WhileShown<UITimelineMessage>(Broker.Default, message =>
    {
        if (messageId != "" && message.IsMatchUIEvent(messageId))
            CountUp();
    });
}
