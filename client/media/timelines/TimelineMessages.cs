namespace Pellox.Timelines;

public enum PublishMessageType { UIFade = 1, Scroll = 2, UIEvent = 3 }

/// <summary>Playback has reached a <see cref="PublishMessageClip"/> of the timeline on <paramref name="OwnerObject"/>.</summary>
public readonly record struct UITimelineMessage(PublishMessageType MessageType, string MessageId, Node OwnerObject)
{
    public bool IsMatchUIEvent(params ReadOnlySpan<string> messageIds) =>
        MessageType == PublishMessageType.UIEvent && messageIds.Contains(MessageId);
}

/// <summary>Every timeline that stands in a <see cref="SkipTimelineClip"/> jumps to that clip's end.</summary>
public readonly record struct SkipTimelineMessage;

/// <summary>Lets every timeline out of the loop of its <see cref="TimeMachineClip"/>, or closes the loop again.</summary>
public readonly record struct TimeMachineExitMessage(bool IsExit);

/// <summary>A loop has jumped back; the first jump counts 1.</summary>
public readonly record struct TimeMachineCountMessage(int Count);

public readonly record struct SilhouetteEffectPlayMessage(Timeline Playable);
