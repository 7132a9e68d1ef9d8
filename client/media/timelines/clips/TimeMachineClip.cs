namespace Pellox.Timelines;

public enum TimeMachineAction { Marker = 0, JumpToMarker = 1 }

/// <summary>From when a jump clip hears that it is to let playback pass: once it was reached, or from the timeline's start.</summary>
public enum InitializeType { OnBehaviourPlay = 0, OnGraphStart = 1 }

/// <summary>
/// A marker, or a jump back to one, which repeats until a <see cref="TimeMachineExitMessage"/> comes. A fresh start forgets that.
/// </summary>
public sealed class TimeMachineClip : Clip
{
    IDisposable? listening;
    bool isListening;
    bool isExit;

    public TimeMachineAction Action { get; set; }
    public InitializeType InitType { get; set; }
    public string MarkerLabel { get; set; } = "";
    public string MarkerToJumpTo { get; set; } = "";

    public int Count { get; private set; }

    protected override void OnRenewed()
    {
        (isListening, isExit, Count) = (InitType == InitializeType.OnGraphStart, false, 0);
        listening ??= Broker.Default.Subscribe<TimeMachineExitMessage>(message => isExit = isListening && message.IsExit).AddTo(Timeline);
    }

    protected override void OnTick(float localTime)
    {
        isListening = true;
        if (Action != TimeMachineAction.JumpToMarker || isExit)
            return;
        if (FindMarker() is not { } marker)
        {
            Log.ErrorOnce($"{Timeline} has no marker {MarkerToJumpTo}.");
            return;
        }
        Timeline.Time = marker.At;
        Timeline.Evaluate();
        Broker.Default.Publish(new TimeMachineCountMessage(++Count));
    }

    Clip? FindMarker()
    {
        foreach (var clip in Timeline.Clips)
        {
            if (clip is TimeMachineClip { Action: TimeMachineAction.Marker } marker && marker.MarkerLabel == MarkerToJumpTo)
                return marker;
        }
        return null;
    }
}
