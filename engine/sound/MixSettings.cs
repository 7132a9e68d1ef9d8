namespace Korvane.Engine;

public enum SoundBus { Music, Effects, Voices }

/// <summary>How the buses stand to each other. Levels are factors.</summary>
public sealed class MixSettings
{
    public float musicLevel = 1;

    /// <summary>What is left of the music while a voice is heard.</summary>
    public float duckedLevel = 1;

    /// <summary>What is left of the effects. Endless ones stay as they are, or the weather would seem to breathe.</summary>
    public float duckedEffectsLevel = 1;

    public float duckSeconds = .1f;
    public float returnSeconds = .1f;

    internal Balance Follow(Balance balance, int speakers, float seconds)
    {
        var (target, duration) = speakers > 0 ? (1, duckSeconds) : (0, returnSeconds);
        var kept = MathF.Exp(-3 * seconds / duration);
        return new(float.Lerp(target, balance.Ducking, kept), float.Lerp(speakers, balance.Speakers, kept));
    }

    internal float LevelOf(Playback playback, Balance balance) => playback.Bus switch
    {
        SoundBus.Music => musicLevel * float.Lerp(1, duckedLevel, balance.Ducking),
        SoundBus.Effects => playback.IsEndless ? 1 : float.Lerp(1, duckedEffectsLevel, balance.Ducking),
        _ => 1 / MathF.Sqrt(MathF.Max(1, balance.Speakers)),
    };

    /// <param name="Ducking">How far music and effects have stepped back, from 0 to 1.</param>
    /// <param name="Speakers">All who speak at once are as loud as one.</param>
    internal readonly record struct Balance(float Ducking, float Speakers);
}
