namespace Korvane.Engine;

public enum WrapMode
{
    /// <summary>Stops at the end and says so.</summary>
    None,

    /// <summary>Keeps playing on the last picture.</summary>
    Hold,
    Loop,
}

public enum PlayState { Stopped, Playing, Paused }

/// <summary>
/// Plays clips along one scaled clock. Hidden through an ancestor it freezes and goes on later; hidden itself it ends. Neither raises
/// <see cref="Stopped"/>. A handler may pause, seek or restart the timeline that calls it.
/// </summary>
public sealed class Timeline : Component
{
    const int DeepestEvaluation = 4;

    static readonly List<Timeline> Listed = [];

    double time;
    bool isTimeChosen;
    bool hasJumped;
    bool isListed;
    int jumps;
    int depth;

    public List<Clip> Clips { get; set; } = [];

    /// <summary>The length, where it is more than the clips need.</summary>
    public float Seconds { get; set; }

    /// <summary>A factor on the scaled clock.</summary>
    public float Speed { get; set; } = 1;

    public WrapMode Wrap { get; set; }
    public bool PlayOnActivation { get; set; }

    public PlayState State { get; private set; }
    public bool IsPlaying => State == PlayState.Playing;

    public LayoutEvent Played { get; } = new();
    public LayoutEvent Paused { get; } = new();
    public LayoutEvent Stopped { get; } = new();

    public float Duration
    {
        get
        {
            var duration = Seconds;
            foreach (var clip in Clips)
                duration = Math.Max(duration, clip.End);
            return duration;
        }
    }

    /// <summary>The playhead. After the end it stays at the duration.</summary>
    public double Time
    {
        get => time;
        set
        {
            (time, isTimeChosen, hasJumped) = (Math.Clamp(value, 0, Duration), true, true);
            jumps++;
        }
    }

    /// <summary>Where the playhead came from in the evaluation under way.</summary>
    internal double PassStart { get; private set; }

    /// <summary>Starts, or goes on after a pause. The first picture shows at once; clips speak from the next timeline phase.</summary>
    public void Play()
    {
        if (IsPlaying)
            return;
        if (State == PlayState.Stopped)
        {
            Time = isTimeChosen ? time : 0;
            Rebuild();
        }
        State = PlayState.Playing;
        Enlist();
        Played.Invoke();
    }

    public void Pause()
    {
        if (!IsPlaying)
            return;
        State = PlayState.Paused;
        Paused.Invoke();
    }

    public void Resume()
    {
        if (State == PlayState.Paused)
            Play();
    }

    public void Stop()
    {
        if (State == PlayState.Stopped)
            return;
        End();
        Stopped.Invoke();
    }

    /// <summary>Shows the state at <see cref="Time"/> now.</summary>
    public void Evaluate() => Evaluate(time);

    /// <summary>Starts every clip's flags over, and shows the state at <see cref="Time"/>.</summary>
    public void Rebuild()
    {
        foreach (var clip in Clips)
            clip.Timeline = this;
        foreach (var clip in Clips)
            clip.Renew();
        ShowClips(force: true);
    }

    /// <summary>Points the clips of a track, or of that name, at another object.</summary>
    public void Bind(string name, Node target)
    {
        foreach (var clip in Clips.Where(clip => clip.Track == name || clip.Name == name))
            clip.Target = target;
    }

    protected override void OnEnabled()
    {
        if (State == PlayState.Stopped && PlayOnActivation)
            Play();
        else if (State != PlayState.Stopped)
            Rebuild();
        Enlist();
    }

    protected override void OnDisabled()
    {
        if (!Node.ActiveSelf || !Enabled || IsDestroyed)
            End();
    }

    internal static void StepAll()
    {
        for (int i = 0, count = Listed.Count; i < count; i++)
        {
            if (Listed[i] is { IsPlaying: true, IsActiveAndEnabled: true } timeline)
                timeline.Step();
        }
        Listed.RemoveAll(static timeline => !(timeline.isListed = timeline.IsPlaying && timeline.IsActiveAndEnabled));
    }

    /// <summary>Gives up its own clock for that of a <see cref="Control"/> clip.</summary>
    internal void BeginDriven()
    {
        End();
        (time, hasJumped) = (0, true);
        Rebuild();
    }

    internal void Drive(double from, double to)
    {
        var duration = Duration;
        from = Math.Clamp(from, 0, duration);
        hasJumped |= from != time;
        time = Math.Clamp(to, 0, duration);
        Evaluate(from);
    }

    internal void End()
    {
        (State, isTimeChosen) = (PlayState.Stopped, false);
        foreach (var clip in Clips)
            clip.Leave();
    }

    void Enlist()
    {
        if (!isListed)
            Listed.Add(this);
        isListed = true;
    }

    void Step()
    {
        var (from, duration, jumpsBefore) = (time, Duration, jumps);
        var reached = time + Engine.Time.Delta * Speed;
        time = Math.Min(reached, duration);
        Evaluate(from);
        if (!IsPlaying || jumps != jumpsBefore || reached < duration)
            return;
        if (Wrap == WrapMode.None)
            Stop();
        else if (Wrap == WrapMode.Loop && duration > 0)
        {
            (time, hasJumped) = (reached % duration, true);
            Evaluate(0);
        }
    }

    void Evaluate(double from)
    {
        if (depth >= DeepestEvaluation)
            return;
        var (jumped, jumpsBefore) = (hasJumped, jumps);
        (hasJumped, PassStart) = (false, from);
        depth++;
        foreach (var clip in Clips)
            clip.Timeline = this;
        ShowClips(force: jumped);
        // A clip that moves the playhead makes the rest of this pass void.
        for (var i = 0; i < Clips.Count && jumps == jumpsBefore; i++)
        {
            try
            {
                Clips[i].Pass(from, time, jumped);
            }
            catch (Exception exception)
            {
                Clips[i].IsMuted = true;
                Log.Error($"A {Clips[i].GetType().Name} of {this} failed.", exception);
            }
        }
        depth--;
    }

    // Clips that share a property are written in order of time. Of those still to come the first decides, else the last one begun.
    void ShowClips(bool force)
    {
        try
        {
            for (var i = Clips.Count - 1; i >= 0; i--)
            {
                if (time < Clips[i].At)
                    Clips[i].ShowAt(time, force);
            }
            for (var i = 0; i < Clips.Count; i++)
            {
                if (time >= Clips[i].At)
                    Clips[i].ShowAt(time, force);
            }
        }
        catch (Exception exception)
        {
            Log.ErrorOnce($"A clip of {this} cannot be shown: {exception.Message}");
        }
    }
}
