namespace Korvane.Engine;

/// <summary>
/// Adds all playbacks up to one stereo signal. A device asks for it on its own thread; without one the frame loop lets the same time
/// pass in silence, so that fades end and sounds finish all the same.
/// </summary>
public static class Mixer
{
    public const int SampleRate = 44100;
    public const int Channels = 2;

    /// <summary>Above this level the sum is bent towards full scale instead of being cut off.</summary>
    const float Knee = .9f;

    static readonly List<Playback> Playbacks = [];
    static MixSettings.Balance balance;
    static double silentFramesDue;

    public static MixSettings Settings { get; set; } = new();

    /// <summary>Whether something calls <see cref="Mix"/>. Until then no sound is decoded.</summary>
    internal static bool HasOutput { get; set; }

    /// <summary>Guards every playback.</summary>
    internal static Lock Gate { get; } = new();

    static Mixer() => MainLoop.Resetting += Reset;

    public static long ToFrames(double seconds) => (long)Math.Round(seconds * SampleRate);

    /// <summary>Fills <paramref name="output"/> with the next stretch of sound, left and right in turns.</summary>
    internal static void Mix(Span<float> output)
    {
        output.Clear();
        Advance(output.Length / Channels, output);
        foreach (ref var sample in output)
        {
            if (MathF.Abs(sample) > Knee)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((MathF.Abs(sample) - Knee) / (1 - Knee)), sample);
        }
    }

    internal static void Step()
    {
        if (HasOutput)
            return;
        silentFramesDue += (double)Time.UnscaledDelta * SampleRate;
        var frames = (int)silentFramesDue;
        silentFramesDue -= frames;
        Advance(frames, []);
    }

    internal static void Add(Playback playback)
    {
        lock (Gate)
            Playbacks.Add(playback);
    }

    internal static void Remove(Playback playback)
    {
        lock (Gate)
            Playbacks.Remove(playback);
    }

    static void Advance(int frames, Span<float> output)
    {
        lock (Gate)
        {
            var (before, speakers) = (balance, 0);
            foreach (var playback in Playbacks)
                speakers += playback.IsSpeaking ? 1 : 0;
            balance = Settings.Follow(before, speakers, (float)frames / SampleRate);
            foreach (var playback in Playbacks)
                playback.Advance(frames, output, Settings.LevelOf(playback, before), Settings.LevelOf(playback, balance));
            Playbacks.RemoveAll(static playback => playback.HasFallenSilent);
        }
    }

    static void Reset()
    {
        lock (Gate)
        {
            Playbacks.Clear();
            (balance, silentFramesDue, Settings, HasOutput) = (default, 0, new(), false);
        }
    }
}
