/*
 * Sets up a folder of generated cue sheets for sound tests, so that a piece can be told by its
 * pitch and its timing is known exactly. The constructor writes the sheets and loads the effects;
 * derived tests start music with PlayMusic and add or replace sheets with WriteSheet. Listen then
 * collects the mixer's output step by step, and Share measures one pitch in it.
 */
using Korvane.Studio;
using Pellox.Sound;

namespace Korvane.Tests;

/// <summary>A sound manager whose files are steady tones, and an ear on the mixer's output.</summary>
public abstract class SoundTest : EngineTest
{
    protected const float ToneLevel = .4f;
    protected const int Low = 200, High = 600, Spoken = 1000;

    const int FramesPerStep = Mixer.SampleRate / 60;

    protected SoundTest()
    {
        // The path comes first, since FileOf builds the sheets' paths from it.
        SoundManager.BasePath = DataFolder.PathOf("sounds");
        Directory.CreateDirectory(SoundManager.BasePath);
        WriteSheet("low", Tone("low", Low, seconds: 2, loopSeconds: 1));
        WriteSheet("high", Tone("high", High, seconds: 2, loopSeconds: 1));
        WriteSheet("voice", Tone("line", Spoken, seconds: 1));
        WriteSheet("effects", Tone("beep", Spoken, seconds: .5));
        Sound.LoadSE("effects");
    }

    protected static SoundManager Sound => SoundManager.Current;

    protected static CueSource Tone(string name, int hertz, double seconds, double? loopSeconds = null)
    {
        float[] wave =
            [.. Enumerable.Range(0, (int)Mixer.ToFrames(seconds)).Select(frame => ToneLevel * (float)Math.Sin(Angle(hertz, frame)))];
        // One wave serves both sides, so hearing the left alone loses nothing. Without loopSeconds
        // the loop start stays null.
        return new(name, wave.Length, loopSeconds is { } start ? (int)Mixer.ToFrames(start) : null,
            Ogg.Encode(new Studio.Clip(wave, wave), .5f));
    }

    protected static void WriteSheet(string name, params CueSource[] cues) =>
        File.WriteAllBytes(FileOf(name + CueSheet.Extension), CueSheetFile.WriteSheet(cues));

    protected static string FileOf(string name) => Path.Combine(SoundManager.BasePath, name);

    protected static int PlayMusic(string file, float startTime = 0) => Sound.PlayBGM(new(file, 0, 0, 0, .5f, .5f, startTime, 0, false));

    /// <summary>Steps the game as a device would hear it, and answers the left side. Decoding never falls behind.</summary>
    protected static float[] Listen(double seconds)
    {
        var (heard, block) = (new List<float>(), new float[FramesPerStep * Mixer.Channels]);
        for (var step = 0; step < Math.Round(seconds * 60); step++)
        {
            Headless.Step();
            SpinWait.SpinUntil(() => Job.InBackground == 0);
            Mixer.Mix(block);
            // Samples of the channels alternate in the block, so each index divisible by the
            // channel count belongs to the left.
            heard.AddRange(block.Where((_, index) => index % Mixer.Channels == 0));
        }
        return [.. heard];
    }

    /// <summary>How strong one pitch is in it, as a share of a whole tone.</summary>
    protected static double Share(float[] heard, int hertz) => 2 / ToneLevel / heard.Length * heard
        .Select((sample, frame) => System.Numerics.Complex.FromPolarCoordinates(sample, Angle(hertz, frame)))
            .Aggregate((sum, next) => sum + next).Magnitude;

    /// <summary>
    /// Tone and Share must use the same angle. A sine of ToneLevel over N frames adds up to about
    /// ToneLevel * N / 2 when turned by its own pitch, which Share's factor scales to 1; other
    /// pitches nearly cancel out.
    /// </summary>
    static double Angle(int hertz, int frame) => Math.Tau * hertz * frame / Mixer.SampleRate;
}
