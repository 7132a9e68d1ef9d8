namespace Korvane.Engine;

/// <summary>An Ogg recording, decoded when it is first heard. A long one is let go again once nothing plays it.</summary>
sealed class Wave(long frames, Func<byte[]> readOgg)
{
    const int LongestKeptFrames = 8 * Mixer.SampleRate;

    readonly WeakReference<Samples?> inUse = new(null);
    Samples? kept;

    public Samples Decode()
    {
        if (kept is { HasFailed: false })
            return kept;
        if (!inUse.TryGetTarget(out var samples) || samples.HasFailed)
            inUse.SetTarget(samples = new Samples(frames, readOgg));
        kept = frames <= LongestKeptFrames ? samples : null;
        return samples;
    }

    /// <summary>Whatever plays it still has it.</summary>
    public void Unload() => kept = null;
}
