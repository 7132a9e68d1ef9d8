namespace Korvane.Engine;

/// <summary>
/// A stretch of a <see cref="Timeline"/>, written as a record line below it: <c>- FadeIn at=1 seconds=.6 target=logo</c>.
/// </summary>
public abstract class Clip
{
    public float At { get; set; }
    public float Seconds { get; set; }
    public Node? Target { get; set; }

    /// <summary>What code calls this clip when it binds or replaces something in it.</summary>
    public string Name { get; set; } = "";

    /// <summary>The track by which it is bound, and muted unless it stands in a group.</summary>
    public string Track { get; set; } = "";

    /// <summary>Tracks that are muted together.</summary>
    public string Group { get; set; } = "";

    public bool IsMuted { get; set; }
    public float End => At + Seconds;
    public Timeline Timeline { get; internal set; } = null!;

    /// <summary>Whether the playhead stands in it.</summary>
    public bool IsActive { get; private set; }

    float? shownShare;
    bool isArmed = true;

    /// <summary>The timeline starts afresh: forget all flags.</summary>
    protected virtual void OnRenewed() { }

    /// <summary>Shows the state after this share of the clip: 0 all the time before it, 1 all the time after it.</summary>
    protected virtual void OnShow(float share) { }

    /// <summary>Playback has reached it, or began inside it; once for each pass. A clip that is jumped over stays silent.</summary>
    protected virtual void OnEnter() { }

    /// <summary>Every evaluation while it is active.</summary>
    protected virtual void OnTick(float localTime) { }

    protected virtual void OnLeave() { }

    /// <summary>Lets <see cref="OnEnter"/> come again without the playhead having been before the clip.</summary>
    protected void Rearm() => isArmed = true;

    /// <summary>The first clip of this kind on its track and target, which keeps what they all share.</summary>
    protected T Lead<T>() where T : Clip
    {
        foreach (var clip in Timeline.Clips)
        {
            if (SharesTrackWith(clip))
                return (T)clip;
        }
        return (T)this;
    }

    protected bool SharesTrackWith(Clip other) => other.GetType() == GetType() && other.Track == Track && other.Target == Target;

    internal void Renew()
    {
        Leave();
        (shownShare, isArmed) = (null, true);
        OnRenewed();
    }

    internal void ShowAt(double time, bool force)
    {
        var share = time < At ? 0 : Seconds <= 0 ? 1 : (float)Math.Min(1, (time - At) / Seconds);
        if (IsMuted || (share == shownShare && !force))
            return;
        shownShare = share;
        OnShow(share);
    }

    /// <summary>Playback ran from one time to the other; they are equal after a jump.</summary>
    internal void Pass(double from, double to, bool hasJumped)
    {
        isArmed |= to < At || (hasJumped && from <= At);
        var isInside = to >= At && to < End;
        var wasRunOver = from <= At && to >= At;
        if (!IsMuted && (isInside || wasRunOver))
        {
            IsActive = true;
            if (isArmed)
            {
                isArmed = false;
                OnEnter();
            }
            OnTick((float)Math.Min(to - At, Seconds));
        }
        if (!isInside)
            Leave();
    }

    internal void Leave()
    {
        if (!IsActive)
            return;
        IsActive = false;
        OnLeave();
    }
}
