namespace Korvane.Town.Member;

/// <summary>Numbers that run, gauges that fill, and what else the screens of growth do to their parts.</summary>
public static class GrowthMotion
{
    const float Seconds = 0.4f;

    public static void Run(this Text text, int from, int to, float seconds = Seconds)
    {
        text.Stand(from);
        if (from != to)
            Tweens.To(text, () => from, value => text.FormatLive(value), to, seconds).OnComplete(() => text.Set(to));
    }

    /// <summary>Shows the number at once, and ends a run.</summary>
    public static void Stand(this Text text, int value)
    {
        Tweens.Kill(text);
        text.Set(value);
    }

    public static void Run(this Gauge gauge, float share)
    {
        Tweens.Kill(gauge);
        Tweens.To(gauge, () => gauge.Value, value => gauge.Value = value, share, Seconds);
    }

    /// <summary>Pauses just behind the clip with that message, however far a long frame has carried the playhead beyond it.</summary>
    public static void PauseAt(this Timeline timeline, string messageId)
    {
        timeline.Pause();
        timeline.Time = timeline.Clips.OfType<PublishMessageClip>().First(clip => clip.MessageId == messageId).At + 0.001;
        timeline.Evaluate();
    }

    /// <summary>Puts a mark at that share of its parent's width.</summary>
    public static void MarkAt(this Node mark, float share)
    {
        var (rect, x) = (mark.Rect, Math.Clamp(share, 0, 1));
        (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { X = x }, rect.AnchorMax with { X = x });
    }
}
