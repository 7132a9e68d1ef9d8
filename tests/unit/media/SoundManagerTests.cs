/*
 * Tests the sound manager on the tone sheets that SoundTest writes, by stepping the game and
 * reading back channels, positions and file names instead of listening. Thirty steps make half a
 * second, and the expected positions follow from that and from the tones' lengths: music lasts two
 * seconds and loops from its first, the voice lasts one second. The later tests layer interludes,
 * fight outcomes and BgmSwitcher over the music and check which piece returns, and where in it.
 */
using Pellox.Sound;

namespace Korvane.Tests;

/// <summary>Without an output, as on a machine that has no sound device.</summary>
public sealed class SoundManagerTests : SoundTest
{
    /// <summary>
    /// Half a second after a start at 4.25 s the sequence stands at 4750 ms; at scale 4 it would be
    /// 6250. The file loops between 1 s and 2 s, so the player itself is at 1750. The voice of one
    /// second still sounds after 30 steps and is over after 62.
    /// </summary>
    [Fact]
    public void SoundsRunOnTimeInSilenceWhateverTheTimeScale()
    {
        Time.Scale = 4;
        PlayMusic("low", startTime: 4.25f);
        Sound.PlayVoice("voice", "line");
        Headless.Step(30);

        Assert.Equal(4750, Sound.GetBGMSequencePositionTime(), 2.0);
        Assert.Equal(1750, Sound.PlayersOf(SoundType.Bgm)[0].Position, 2.0);
        Assert.True(Sound.IsVoicePlaying(0));
        Headless.Step(32);
        Assert.False(Sound.IsVoicePlaying(0));
    }

    /// <summary>
    /// Channel 99 is clamped to 15. A negative channel asks for a free one, so sixteen calls get 0
    /// to 14 and then -1, because 15 is still busy. The unknown cue must not use up channel 3,
    /// which the last call needs.
    /// </summary>
    [Fact]
    public void ChannelsAreClampedPickedAndExhausted()
    {
        Assert.Equal(15, Sound.PlaySE("beep", 99));
        Assert.Equal(Enumerable.Range(0, 15).Append(-1), Enumerable.Range(0, 16).Select(_ => Sound.PlaySE("beep", -5)));
        Sound.StopSE(3);
        Assert.Equal(-1, Sound.PlaySE("no such cue"));
        Assert.Equal(3, Sound.PlaySE("beep"));
    }

    /// <summary>
    /// The last -1 shows that the missing file did not stop "low". After StopBGM the piece may
    /// start at once, although no step of the half-second fade has run.
    /// </summary>
    [Fact]
    public void ThePieceThatPlaysIsNotRestartedUntilItWasStopped()
    {
        Assert.Equal([0, -1, -1, -1], [PlayMusic("low"), PlayMusic("low"), PlayMusic("missing"), PlayMusic("low")]);
        Sound.StopBGM(-1, .5f);
        Assert.Equal(0, PlayMusic("low"));
    }

    [Fact]
    public void AStackedEffectIsRefusedForItsKeepTime()
    {
        int StackTwiceAfter(float seconds)
        {
            Sound.StopSE();
            Headless.Run(seconds);
            Sound.StackSE("beep", -1, 0, false, 1);
            Sound.StackSE("beep", -1, 0, false, 1);
            Headless.Step();
            return Sound.PlayersOf(SoundType.Se).Count(player => player.IsBusy);
        }

        // The calls run from left to right on one clock. The first effect starts at 0, the second
        // pair comes at about .52 s and is refused, the third at about 1.13 s and plays. Had the
        // refused pair renewed the keep time of one second, the third would be refused as well.
        Assert.Equal([1, 0, 1], [StackTwiceAfter(0), StackTwiceAfter(.5f), StackTwiceAfter(.6f)]);
    }

    [Fact]
    public void AStoredVolumeReadsBackAsItWasSetUntilTheSettingsAreWiped()
    {
        Sound.SetMainVolume(SoundType.Se, 53);
        Sound.SetSubVolume(SoundType.Se, 0);
        Sound.Shutdown();

        Assert.Equal((53, .53f), (Sound.GetMainVolume(SoundType.Se), Sound.SeVolume));

        Settings.DeleteAll();
        Sound.Clear(0);
        Assert.Equal(SoundSettings.DefaultVolume, Sound.GetMainVolume(SoundType.Se));
    }

    /// <summary>
    /// The same name works once a good file replaces the broken one, so the failure is not
    /// remembered. "rare" lies in a separate bank and fails until that bank is both written and
    /// named by GetAttachWaveBankPaths. It then gets channel 1, as "line" still holds 0.
    /// </summary>
    [Fact]
    public void ASheetThatFailedIsTriedAgainAndAnExtraBankIsAttached()
    {
        File.WriteAllText(FileOf("late" + CueSheet.Extension), "half a download");
        Assert.Equal(-1, Sound.PlayVoice("late", "line"));

        CueSource[] cues = [Tone("line", Spoken, .2), Tone("rare", Spoken, .2) with { Bank = "late_extra" }];
        WriteSheet("late", cues);
        Assert.Equal([0, -1], [Sound.PlayVoice("late", "line"), Sound.PlayVoice("late", "rare")]);

        File.WriteAllBytes(FileOf("late_extra.awb"), CueSheetFile.WriteBank(cues, "late_extra"));
        SoundManager.GetAttachWaveBankPaths = key => [key + "_extra.awb"];
        Assert.Equal(1, Sound.PlayVoice("late", "rare"));
    }

    [Fact]
    public void AfterAnInterludeTheMusicGoesOnWhereItWas()
    {
        void Interlude() => Sound.PlayInterlude(new("voice", 0, 0, 0, 0, 0, 0, 0, false));
        (string, double) Playing() => (Path.GetFileName(Sound.GetBGMFileName()), Math.Round(Sound.GetBGMSequencePositionTime() / 100.0));

        PlayMusic("low");
        Headless.Step(30);
        Interlude();
        Headless.Step(30);
        Interlude();
        // The second interlude has begun again from 0, and asking for "low", the piece due to
        // return, is refused without disturbing it.
        Assert.Equal((-1, ("voice", 0)), (PlayMusic("low"), Playing()));
        // Of these 1.5 s the interlude takes one. "Low" was left at .5 s and plays for another .5
        // s, which makes ten tenths.
        Headless.Step(90);
        Assert.Equal(("low", 10), Playing());

        Interlude();
        PlayMusic("high");
        Headless.Step(90);
        // Fifteen tenths are the whole 90 steps, so the new piece cut the interlude short instead
        // of waiting for its end.
        Assert.Equal(("high", 15), Playing());
    }

    [Fact]
    public void AfterAFightsEndTheMusicAroundItComesBackEvenIfANewRankCameBetween()
    {
        WriteSheet("rank", Tone("rank", High, seconds: 1));
        GameData.Use(("ResourcePaths", "Key;Path\nBGM;{0}"), ("SwitchBgm", "ViewName;FileName\nCommon;low\nBattleWon;voice"));
        var switcher = ComponentLocator.Get<BgmSwitcher>();
        switcher.SetupBgm("TownHome");
        PlayMusic("high");
        switcher.PlayOutcome("BattleWon", delay: 0);
        Headless.Step(30);
        Assert.Equal("voice", Path.GetFileName(Sound.GetBGMFileName()));

        Sound.PlayInterlude(new("rank", 0, 0, 0, 0, 0, 0, 0, false));
        // Three seconds outlast both one-second pieces. What returns is "low", the switcher's own
        // track, and not "high", which was started past the switcher.
        Headless.Run(3);
        Assert.Equal("low", Path.GetFileName(Sound.GetBGMFileName()));
        Assert.True(Sound.IsBGMPlaying());
    }

    [Fact]
    public void TheCommonTrackGoesOnWhereItWasLeft()
    {
        GameData.Use(
            ("ResourcePaths", "Key;Path\nBGM;{0}"),
            ("SwitchBgm", """
                ViewName;FileName;StartAt;EndAt
                Common;low;;
                TownShopTop;high;;
                TownArchive;high;2001-01-01 05:00;2001-02-01 05:00
                """));
        var switcher = ComponentLocator.Get<BgmSwitcher>();
        // The row for this view ended in 2001, so the Common track is used instead.
        Assert.Equal("low", switcher.SetupBgm("TownArchive"));
        Headless.Step(90);
        Assert.Equal(["", "high"], [switcher.SetupBgm("Battle"), switcher.SetupBgm("TownShopTop")]);
        Broker.Default.Publish(new SuppressHomeBgm(true, false));
        Headless.Step(20);
        Assert.Equal("", switcher.SetupBgm("TownHome"));

        Broker.Default.Publish(new SuppressHomeBgm(false, true));
        // "Low" was left after 90 steps, at 1500 ms. The 20 steps spent on other music are not
        // added to it.
        Assert.Equal(("low", 1500), (switcher.CurrentBgm, Math.Round(Sound.GetBGMSequencePositionTime() / 10.0) * 10));
    }
}
