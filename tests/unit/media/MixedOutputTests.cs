/*
 * Checks the sound that really leaves the mixer, by measuring the samples. Listen lets time pass
 * and returns what was heard, and Share tells how strongly one tone is present in it. Pieces,
 * voices and effects use tones of different pitch, so they can be told apart in the mix. Changes
 * are faded, so most tests listen past the fade before they measure.
 */
using Pellox.Sound;

namespace Korvane.Tests;

public sealed class MixedOutputTests : SoundTest
{
    /// <summary>
    /// The tests measure what is put out, so the output has to be on before the first sound starts.
    /// </summary>
    public MixedOutputTests() => Mixer.HasOutput = true;

    [Fact]
    public void ACrossFadeOverlapsBothPieces()
    {
        PlayMusic("low");
        Listen(1);
        PlayMusic("high");
        var during = Listen(.5);
        var after = Listen(.5);

        // While one piece fades out and the other in, each averages half its level over the
        // stretch. Half a second later the old one must be gone.
        Assert.Equal(.5, Share(during, Low), .05);
        Assert.Equal(.5, Share(during, High), .05);
        Assert.Equal(0, Share(after, Low), .01);
        Assert.Equal(1, Share(after, High), .02);
    }

    [Fact]
    public void NothingClicks()
    {
        // The actions run in this order and build on each other: a resume needs the pause before
        // it, and the volume is brought back before the app is paused.
        Action[] changes =
        [
            () => PlayMusic("low"), () => PlayMusic("high", startTime: 7.3004f), () => Sound.PauseBGM(), () => Sound.ResumeBGM(),
            () => Sound.SetSubVolume(SoundType.Bgm, 0), () => Sound.SetSubVolume(SoundType.Bgm, 100), () => Application.SetPaused(true),
            () => Application.SetPaused(false), () => Sound.PlayBGM(new("low", 0, 0, 0, 0, 0, .3012f, 0, false)), () => Sound.StopBGM(),
        ];

        // Each stretch ends somewhere else in the wave, and together they pass the loop point several times.
        float[] heard = [.. changes.SelectMany(change => { change(); return Listen(47 / 60.0); })];

        // The steepest step of a sine between two samples is its level × 2π × frequency / sample
        // rate. A click would exceed that by far; the lower bound makes sure that the high tone
        // was heard at all.
        var steepestOfTone = ToneLevel * Math.Tau * High / Mixer.SampleRate;
        Assert.InRange(heard.Zip(heard[1..], (one, next) => Math.Abs(next - one)).Max(), steepestOfTone * .9, steepestOfTone * 1.5);
    }

    /// <summary>
    /// A voice that is muted must not duck anything, so music and effects then keep their full
    /// level.
    /// </summary>
    [Theory]
    [InlineData(false, .5, .25)]
    [InlineData(true, 1, 1)]
    public void AVoiceThatIsHeardDucksMusicAndEffects(bool isVoiceMuted, double musicUnderVoice, double effectUnderVoice)
    {
        File.WriteAllText(
            FileOf("mix.acf"), """{ "duckedLevel": 0.5, "duckedEffectsLevel": 0.25, "duckSeconds": 0.1, "returnSeconds": 0.3 }""");
        WriteSheet("effects", Tone("hum", High, seconds: 1));
        Sound.LoadSE("effects");
        Sound.LoadGlobalSettings("mix");
        Sound.VoiceMute = isVoiceMuted;
        PlayMusic("low");
        Listen(.5);

        Sound.PlayVoice("voice", "line");
        Sound.PlaySE("hum");
        // Ducking takes 0.1 seconds, so the measurement starts only after 0.3.
        Listen(.3);
        var heard = Listen(.5);
        Assert.Equal(musicUnderVoice, Share(heard, Low), .02);
        Assert.Equal(effectUnderVoice, Share(heard, High), .02);
        // Leaves time for the line to end and for the music to come back, which takes another 0.3
        // seconds.
        Listen(1);
        Assert.Equal(1, Share(Listen(.5), Low), .02);
    }

    [Fact]
    public void MutedMusicStaysSilentThroughRepeatsAndResumesWhileEffectsSound()
    {
        var repeats = 0;
        Sound.RepeatedBgmAction = () => repeats++;
        Sound.BgmMute = true;
        Sound.PlayBGM(new("low", 0, 0, 0, .1f, .1f, 0, .5f, IsRepeat: true));
        var heard = Listen(1).ToList();
        Sound.PauseBGM();
        Sound.ResumeBGM();
        heard.AddRange(Listen(1));

        // Muted music still runs and reports its repeats; only its sound is missing.
        Assert.Equal(2, repeats);
        Assert.Equal(0, heard.Max(Math.Abs));
        // The effect proves that the silence came from the music's own mute and not from a dead
        // output.
        Sound.PlaySE("beep");
        Assert.Equal(1, Share(Listen(.4), Spoken), .02);
    }

    [Fact]
    public void APausedAppHoldsEverythingAndLeavesACallersPauseInPlace()
    {
        PlayMusic("low");
        Sound.PlayVoice("voice", "line");
        Listen(.2);
        Sound.PauseBGM();
        Application.SetPaused(true);
        // Lets the sound fade out first, so that the position read next is the one at which the
        // voice stands still.
        Listen(.1);
        var position = Sound.GetVoiceSequencePositionTime(0);

        Assert.Equal(0, Listen(2).Max(Math.Abs));
        Assert.Equal(position, Sound.GetVoiceSequencePositionTime(0));
        Application.SetPaused(false);
        var heard = Listen(.5);
        // Resuming the app brings back the voice, but not the music, which was paused on its own
        // before.
        Assert.Equal(1, Share(heard, Spoken), .03);
        Assert.Equal(0, Share(heard, Low), .01);
    }

    [Fact]
    public void TheMixControlBlendsTwoLayers()
    {
        var low = Tone("both", Low, seconds: 2, loopSeconds: 0);
        WriteSheet("layers", low with { Layers = [low.Layers[0], Tone("", High, seconds: 2).Layers[0]] });
        PlayMusic("layers");
        // At .75 the second layer gets three quarters and the first the remaining quarter.
        Sound.PlayBGMCrossFade(.5f, .75f);
        Listen(.6);
        var heard = Listen(.5);

        Assert.Equal(.25, Share(heard, Low), .02);
        Assert.Equal(.75, Share(heard, High), .02);
    }

    [Fact]
    public void ADamagedRecordingIsSilentAndFreesItsChannel()
    {
        WriteSheet("broken", new CueSource("line", Mixer.SampleRate, null, new byte[500]));

        // The 500 zero bytes are no recording. The start returns 0, and the voice must not count
        // as playing afterwards, or whoever waits for it would never go on.
        Assert.Equal(0, Sound.PlayVoice("broken", "line"));
        Assert.Equal(0, Listen(.1).Max(Math.Abs));
        Assert.False(Sound.IsVoicePlayingAll);
    }
}
