namespace Korvane.Engine;

/// <summary>A level that never jumps, because a jump is heard as a click.</summary>
struct Ramp(float level)
{
    const float ShortestSeconds = .008f;

    float step;

    public float Level { get; private set; } = level;
    public float Target { get; private set; } = level;
    public readonly bool HasDiedAway => Level == 0 && Target == 0;

    public void Head(float target, float seconds = 0) =>
        (Target, step) = (target, MathF.Abs(target - Level) / (MathF.Max(seconds, ShortestSeconds) * Mixer.SampleRate));

    public float Advance(int frames = 1) =>
        Level = Level < Target ? MathF.Min(Level + step * frames, Target) : MathF.Max(Level - step * frames, Target);
}
