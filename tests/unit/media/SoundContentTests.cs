/*
 * Drives real game sessions and the score recorder to check that the shipped sound data can be
 * played. The largest test waits for the title's download, then starts each sound the tables name
 * and gathers the failures in one list, so a single run reports them together. Movies are only
 * looked up as files. The remaining tests mix a fight at fourfold speed to measure its peak, and
 * feed short faulty scores to Piece.Record to check the errors it throws.
 */
using Korvane.Studio;
using Korvane.Tour;
using Korvane.Town.Battle;
using Pellox.Sound;
using Thandry.Services.Assets;

namespace Korvane.Tests;

public sealed class SoundContentTests
{
    [Fact]
    public void EverythingThatTheGameDataNamesCanBePlayedAfterTheTitlesDownload()
    {
        using var game = new GameSession();
        game.GoToTitle();
        var (sound, tables, missing) = (SoundManager.Current, MasterDataManager.Current, new List<string>());
        var download = Downloader.Create(tables.DlcRequired.ToDownloadInfoList(DlcRequiredTimingType.Title).Select(Indexer.Download));

        game.WaitFor(() => !download.KeepWaiting, "the download");

        // The play call is an argument, so the sound has already started when this body runs. A
        // negative channel means it could not start. StopAll then frees the channel, or the next
        // sound might be refused for want of one.
        void Expect(string name, int channel)
        {
            if (channel < 0)
                missing.Add(name);
            sound.StopAll();
        }

        // Music left from the title would make its own piece fail below, since a piece that is
        // already playing is refused with -1.
        sound.StopAll();
        foreach (var type in Enum.GetValues<SeType>())
            Expect($"{type}", type.Play());
        foreach (var piece in NamedPieces(tables).Distinct())
            Expect(piece, sound.PlayBGMFromResource(piece));
        string[] cues =
        [
            .. tables.VoiceCue.Select(cue => cue.CueName), .. tables.VoiceHome.Select(row => row.GetCueName()),
            .. tables.PresentPartyReaction.Where(row => row.CueName != "").Select(row => row.CueName),
        ];
        foreach (var performer in tables.SoundVoice)
        {
            foreach (var cue in cues.Distinct())
                Expect($"{performer.FileName} {cue}", sound.PlayVoice(VoiceExtensions.GetCharacterVoiceFileName(performer.Id), cue));
        }
        // The earphones call gives no channel to check, so the outcome is read from
        // IsPlayingBuiltinVoice and turned into 0 or -1. The stop comes first because the previous
        // speaker's voice would otherwise pass for this one.
        foreach (var speaker in tables.SoundVoice.Select(row => row.Id).Append(0))
        {
            sound.StopBuiltinVoice();
            sound.PlayVoiceEarphones(speaker);
            Expect($"earphones {speaker}", sound.IsPlayingBuiltinVoice() ? 0 : -1);
        }
        missing.AddRange(NamedMovies(tables).Where(path => RawAsset.GetRealPath(path) == ""));

        Assert.Empty(missing);

        // A fight speaks all the time. Code that is not hot yet may still box a value.
        Assert.InRange(Allocation.Of(() =>
        {
            Assert.True(VoicePlayType.ProduceCriticalAttack.Play(targetId: 101) >= 0);
            sound.StopVoice();
            Headless.Step(2);
        }), 0, 100);
    }

    [Fact]
    public void AHurriedFightLeavesTheMixerRoom()
    {
        using var game = new GameSession();
        game.Start();
        Mixer.HasOutput = true;
        game.GoToTown();
        game.Watch(new() { BattleResult = game.Duel() }).speedButton.ApplyBattleSpeed(BattleSpeed.Four);
        // One block holds a sixtieth of a second, the length of one step, so 600 steps cover ten
        // seconds of the fight.
        var (block, loudest) = (new float[Mixer.SampleRate / 60 * Mixer.Channels], 0f);
        for (var step = 0; step < 600; step++)
        {
            Headless.Step();
            Mixer.Mix(block);
            loudest = Math.Max(loudest, block.Max(Math.Abs));
        }
        // The lower bound matters too: a silent mix would pass a test of the upper one alone.
        Assert.InRange(loudest, .3f, .9f);
    }

    [Theory]
    [InlineData("tune 1 2 3", "Section A, tune, bar 1: 3 steps instead of 4.")]
    [InlineData("tune 1 | 2 | 3", "Section A, tune: 3 bars do not fill 2.")]
    [InlineData("tune 1 2 3 8", "Section A, tune, bar 1: cannot read 8")]
    [InlineData("tuna 1", "Line 5: tuna is no part within a section.")]
    public void AMistakeInAScoreIsToldWithItsPlace(string line, string told) => Assert.Equal(
        told, Assert.Throws<FormatException>(() => Piece.Record("test", $"form A\npart tune flute\nsection A\nchords I | V\n{line}"))
            .Message);

    [Fact]
    public void ATuneThatDrownsFailsTheBuild() => Assert.Contains("covered", Assert.Throws<InvalidDataException>(() => Piece.Record(
        "test", "form A\npart tune flute lead 1 vol -15\npart band accordion\nsection A\nchords I | V\ntune 1 2 3 5\nband X")).Message);

    static IEnumerable<string> NamedPieces(MasterDataManager tables) =>
    [
        .. tables.SwitchBgm.Select(row => row.FileName), .. tables.SoundBgm.Values.Select(row => row.Name),
        .. tables.ProduceStage.SelectMany(row => (string[])[row.BgmCue, row.BossBgmCue]),
        .. tables.MultiPvpMap.Select(row => row.BattleBgmCue),
        .. tables.ElementalEventQuest.Select(row => row.BgmCue), .. tables.TowerStage.Select(row => row.BgmCue),
        .. tables.RaidQuestSetting.Select(row => row.BgmCue),
    ];

    static IEnumerable<string> NamedMovies(MasterDataManager tables) =>
    [
        .. tables.Movie.Select(row => row.Path), .. tables.HomeMovie.Select(row => row.Path),
        .. tables.HomeSwitchSchedule.Select(row => row.MoviePath), .. tables.TutorialMovie.Select(row => row.FilePath),
    ];
}
