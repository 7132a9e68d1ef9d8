namespace Pellox.Timelines;

/// <summary>Holds the canvas group on its target at an opacity. Overlapping clips blend, and between them the group has its own.</summary>
public sealed class CanvasGroupFaderClip : Clip
{
    float defaultAlpha;
    float assignedAlpha;

    public float Alpha { get; set; }

    /// <summary>The seconds in which its weight grows from nothing.</summary>
    public float BlendIn { get; set; }

    public float BlendOut { get; set; }

    protected override void OnShow(float share) => Lead<CanvasGroupFaderClip>().Mix();

    protected override void OnTick(float localTime) => Lead<CanvasGroupFaderClip>().Mix();

    void Mix()
    {
        if (Target.OrNull()?.Get<CanvasGroup>() is not { } group)
            return;
        if (group.Alpha != assignedAlpha)
            defaultAlpha = group.Alpha;
        var alpha = defaultAlpha;
        foreach (var clip in Timeline.Clips)
        {
            if (clip is CanvasGroupFaderClip { IsMuted: false } fader && SharesTrackWith(fader))
                alpha += fader.WeightAt((float)Timeline.Time) * (fader.Alpha - defaultAlpha);
        }
        group.Alpha = assignedAlpha = Math.Clamp(alpha, 0, 1);
    }

    float WeightAt(float time) => time < At || time > End || (time == End && End < Timeline.Duration)
        ? 0
        : Math.Min(Ramp(time - At, BlendIn), Ramp(End - time, BlendOut));

    static float Ramp(float passed, float length) => passed >= length ? 1 : passed / length;
}
