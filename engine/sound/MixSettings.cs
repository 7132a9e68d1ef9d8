namespace Korvane.Engine;

public enum SoundBus { Music, Effects, Voices }

/// <summary>How the buses stand to each other. Levels are factors.</summary>
public sealed class MixSettings
{
    public float musicLevel = 1;

    /// <summary>What is left of the music while a voice is heard.</summary>
    public float duckedLevel = 1;

    public float duckSeconds = .1f;
    public float returnSeconds = .1f;

    internal float Duck(float level, bool isVoiceHeard, float seconds)
    {
        var (target, duration) = isVoiceHeard ? (duckedLevel, duckSeconds) : (1, returnSeconds);
        return target + (level - target) * MathF.Exp(-3 * seconds / duration);
    }
}
