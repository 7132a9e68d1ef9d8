namespace Pellox.Timelines;

/// <summary>A section that a <see cref="SkipTimelineMessage"/> cuts short. What is jumped over stays silent.</summary>
public sealed class SkipTimelineClip : Clip
{
    IDisposable? listening;
    bool isSkip;

    public void ResetSkipFlag() => isSkip = false;

    protected override void OnEnter() =>
        listening ??= Broker.Default.Subscribe<SkipTimelineMessage>(_ => isSkip = IsActive).AddTo(Timeline);

    protected override void OnTick(float localTime)
    {
        if (!isSkip)
            return;
        ResetSkipFlag();
        Timeline.Time = End;
        Timeline.Evaluate();
    }

    protected override void OnLeave() => ResetSkipFlag();
}
