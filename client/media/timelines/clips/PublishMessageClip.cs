namespace Pellox.Timelines;

/// <summary>Publishes a <see cref="UITimelineMessage"/> once for each pass.</summary>
public sealed class PublishMessageClip : Clip
{
    float lastTime;

    [Main] public string MessageId { get; set; } = "";
    public PublishMessageType PublishMessageType { get; set; } = PublishMessageType.UIEvent;

    /// <summary>A jump back into its middle counts as a new pass.</summary>
    public bool IsLoopReset { get; set; }

    protected override void OnEnter()
    {
        lastTime = 0;
        Publish();
    }

    protected override void OnTick(float localTime)
    {
        var wentBack = localTime < lastTime;
        lastTime = localTime;
        if (IsLoopReset && wentBack)
            Publish();
    }

    void Publish() => Broker.Default.Publish(new UITimelineMessage(PublishMessageType, MessageId, Timeline.Node));
}
