namespace Korvane.Engine;

public enum SoundStatus { Stopped, Preparing, Playing, Ended, Error }

/// <summary>A channel. A cue that starts while another one sounds overlaps it: the old one fades out as the new one fades in.</summary>
public sealed class SoundPlayer(SoundBus bus)
{
    readonly List<Playback> playbacks = [];
    Playback? latest;
    bool isStopped = true;

    public SoundBus Bus => bus;
    public float FadeInSeconds { get; set; }
    public float FadeOutSeconds { get; set; }

    /// <summary>Repeats the next cue as a whole. A cue with loop points of its own always loops.</summary>
    public bool Loops { get; set; }

    /// <summary>From 0 to 1, also for what sounds already.</summary>
    public float Volume { get; set => Change(ref field, value); } = 1;

    /// <summary>From a cue's first layer (0) to its second (1).</summary>
    public float Blend { get; set => Change(ref field, value); }

    /// <summary>Paused and fading sounds count as playing.</summary>
    public SoundStatus Status
    {
        get
        {
            lock (Mixer.Gate)
            {
                if (latest is { HasFallenSilent: false, IsCut: false })
                    return latest.IsPreparing ? SoundStatus.Preparing : SoundStatus.Playing;
                return isStopped ? SoundStatus.Stopped : latest!.HasFailed ? SoundStatus.Error : SoundStatus.Ended;
            }
        }
    }

    public bool IsBusy => Status is SoundStatus.Preparing or SoundStatus.Playing;

    /// <summary>The cue that was started last.</summary>
    public Cue? Cue { get; private set; }

    /// <summary>Milliseconds since the cue's beginning, counting on through its loops; -1 when nothing plays.</summary>
    public long Time => IsBusy ? latest!.Elapsed * 1000 / Mixer.SampleRate : -1;

    /// <summary>Milliseconds into the cue, wrapped by its loop; -1 when nothing plays.</summary>
    public long Position => IsBusy ? latest!.Position * 1000 / Mixer.SampleRate : -1;

    /// <param name="startSeconds">Beyond the end it wraps into the loop.</param>
    /// <param name="isPaused">Gets it ready and leaves the start to <see cref="Resume"/>.</param>
    public void Play(Cue cue, double startSeconds = 0, bool isPaused = false)
    {
        Stop(FadeOutSeconds);
        (Cue, isStopped) = (cue, false);

        // The last one is used again if it has fallen silent, which the mixer may not have noticed yet.
        if (latest is null || playbacks.Contains(latest))
            latest = new(this);
        Mixer.Remove(latest);
        latest.Begin(cue, Math.Max(0, Mixer.ToFrames(startSeconds)), isPaused);
        playbacks.Add(latest);
        Mixer.Add(latest);
    }

    public void Stop(float fadeSeconds = 0)
    {
        isStopped = true;
        ForEach(fadeSeconds, static (playback, seconds) => playback.Stop(seconds));
    }

    public void Pause() => ForEach(this, static (playback, _) => playback.Pause());

    public void Resume(float fadeSeconds = 0) => ForEach(fadeSeconds, static (playback, seconds) => playback.Resume(seconds));

    void Change(ref float level, float value)
    {
        level = Math.Clamp(value, 0, 1);
        ForEach(this, static (playback, _) => playback.Follow());
    }

    void ForEach<T>(T argument, Action<Playback, T> change)
    {
        lock (Mixer.Gate)
        {
            playbacks.RemoveAll(static playback => playback.HasFallenSilent);
            foreach (var playback in playbacks)
                change(playback, argument);
        }
    }
}
