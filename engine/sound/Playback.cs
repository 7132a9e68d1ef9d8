namespace Korvane.Engine;

/// <summary>One sounding of a cue. Its members are guarded by <see cref="Mixer.Gate"/>.</summary>
sealed class Playback(SoundPlayer player)
{
    readonly List<Samples> layers = new(2);
    Cue cue = null!;
    long? loopStart;
    Ramp volume;
    Ramp blend;
    Ramp fade;
    Ramp running;
    bool isStopping;

    public SoundBus Bus => player.Bus;

    /// <summary>Frames since the cue's beginning; every round of a loop counts.</summary>
    public long Elapsed { get; private set; }

    /// <summary>The frame of the cue that comes next.</summary>
    public long Position => Elapsed < cue.Frames ? Elapsed
        : loopStart is { } start ? start + (Elapsed - start) % (cue.Frames - start)
        : cue.Frames;

    public bool IsEndless => loopStart is not null;

    public bool IsPaused { get; private set; }

    /// <summary>Stopped at once: nobody waits for the few milliseconds in which it dies away.</summary>
    public bool IsCut { get; private set; }

    public bool HasFailed => layers.Exists(static layer => layer.HasFailed);
    public bool HasFallenSilent => Position == cue.Frames || HasFailed || isStopping && (fade.HasDiedAway || running.HasDiedAway);
    public bool IsPreparing => Decoded <= Position;
    public bool IsSpeaking => Bus == SoundBus.Voices && volume.Target > 0 && running.Target > 0;

    long Decoded => layers switch
    {
        [] => cue.Frames,
        [var only] => only.Frames,
        _ => Math.Min(layers[0].Frames, layers[1].Frames),
    };

    /// <summary>Also for one that has fallen silent, so that a hail of blows makes no garbage.</summary>
    public void Begin(Cue cue, long startFrame, bool isPaused)
    {
        (this.cue, Elapsed, IsPaused, IsCut, isStopping) = (cue, startFrame, isPaused, false, false);
        loopStart = cue.LoopStart ?? (player.Loops ? 0 : null);
        layers.Clear();
        foreach (var wave in Mixer.HasOutput ? cue.Layers : [])
            layers.Add(wave.Decode());
        (volume, blend, running) = (new(player.Volume), new(player.Blend), new(isPaused || Application.IsPaused ? 0 : 1));

        // From its very beginning a cue keeps its attack; anywhere else it has to be let in.
        fade = new(player.FadeInSeconds > 0 || startFrame > 0 ? 0 : 1);
        fade.Head(1, player.FadeInSeconds);
    }

    public void Follow()
    {
        volume.Head(player.Volume);
        blend.Head(player.Blend);
    }

    public void Pause() => IsPaused = true;

    public void Resume(float seconds)
    {
        if (IsPaused && seconds > 0 && running.Level == 0 && !isStopping)
        {
            fade = new(0);
            fade.Head(1, seconds);
        }
        IsPaused = false;
    }

    public void Stop(float seconds)
    {
        if (isStopping && seconds > 0)
            return;
        (isStopping, IsCut) = (true, seconds <= 0);
        fade.Head(0, seconds);
    }

    /// <summary>Adds its next frames to <paramref name="output"/>; if that is empty, only its time passes.</summary>
    public void Advance(int frames, Span<float> output, float busFrom, float busTo)
    {
        var wanted = IsPaused || Application.IsPaused ? 0 : 1;
        if (running.Target != wanted)
            running.Head(wanted);
        if (running.HasDiedAway)
            return;
        if (output.IsEmpty || layers is [])
        {
            PassSilently(frames);
            return;
        }

        var (decoded, position) = (Decoded, Position);
        for (var frame = 0; frame < frames && position < decoded && !running.HasDiedAway; frame++)
        {
            var level = volume.Advance() * fade.Advance() * running.Advance() * float.Lerp(busFrom, busTo, (float)frame / frames);
            var sound = layers[0][position];
            if (layers.Count > 1)
                sound = Vector2.Lerp(sound, layers[1][position], blend.Advance());
            output[frame * Mixer.Channels] += sound.X * level;
            output[frame * Mixer.Channels + 1] += sound.Y * level;
            Elapsed++;
            position = position + 1 < cue.Frames ? position + 1 : Position;
        }
    }

    void PassSilently(int frames)
    {
        fade.Advance(frames);
        if (running.Advance(frames) > 0)
            Elapsed += frames;
    }
}
