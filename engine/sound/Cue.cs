namespace Korvane.Engine;

/// <summary>A sound that can be played: one recording, or two of one length that a player blends.</summary>
public sealed class Cue
{
    internal Cue(string name, long frames, long? loopStart, Wave[] layers) =>
        (Name, Frames, LoopStart, Layers) = (name, frames, loopStart, layers);

    public string Name { get; }
    public double Seconds => (double)Frames / Mixer.SampleRate;

    /// <summary>The frame at which it goes on after its last one; none if it ends there.</summary>
    public long? LoopStart { get; }

    internal long Frames { get; }
    internal Wave[] Layers { get; }
}
