namespace Pellox.Timelines;

/// <summary>One of several segments. Reaching any of them plays one at random, and after it the timeline starts over.</summary>
public sealed class RandomPlayClip : Clip
{
    Clip? chosen;

    protected override void OnRenewed() => chosen = null;

    protected override void OnTick(float localTime)
    {
        var lead = Lead<RandomPlayClip>();
        if (lead.chosen is not null)
            return;
        var seen = 0;
        foreach (var clip in Timeline.Clips)
        {
            if (SharesTrackWith(clip) && Random.Shared.Next(++seen) == 0)
                lead.chosen = clip;
        }
        Timeline.Time = lead.chosen!.At;
        Timeline.Evaluate();
    }

    protected override void OnLeave()
    {
        var lead = Lead<RandomPlayClip>();
        if (lead.chosen != this)
            return;
        lead.chosen = null;
        if (Timeline.IsPlaying && Timeline.Time >= End)
            Timeline.Time = 0;
    }
}
