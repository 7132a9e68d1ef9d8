/*
 * Plays movies in the full player and checks how the list moves on, what happens to the music, and
 * how a failed movie ends. The tests go to the town first, so that there is a view to return to.
 * Downloads and playback need time, so states are awaited or the loop is run before they are read.
 */
using Korvane.Tour;
using Pellox.Common;
using Pellox.Sound;

namespace Korvane.Tests;

public sealed class MovieScreenTests : SessionTest
{
    CommonMoviePlayerLayer Player => Game.Layer<CommonMoviePlayerLayer>();

    [Fact]
    public void TheListWrapsAndADeclinedDownloadKeepsTheMovie()
    {
        Game.GoToTown();
        MovieStops.PlayList(Game);
        // A step back from movie 1 wraps to movie 3, which first asks for a download. Declining
        // leaves movie 1 running and movie 3 unseen.
        Game.Click("prevButton");
        Game.Back();
        Assert.Equal((1, false), (Player.Current!.Id, Player.moviePlayer.IsPause));
        Assert.False(ArchiveBadgeManager.HasSeenMovie(3));

        Player.moviePlayer.FadeOut(false);
        Game.Click("prevButton");
        Game.Click("@download.begin");
        MovieStops.WaitForPlayer(Game);
        Assert.Equal((3, true), (Player.Current.Id, Player.moviePlayer.IsPlaying));
        Assert.True(ArchiveBadgeManager.HasSeenMovie(3));

        // Movie 3 comes to a pause by itself, and the play button has to start it again from that
        // state.
        Game.WaitFor(() => Player.moviePlayer.IsPause);
        Game.Click("playButton");
        Game.WaitFor(() => Player.moviePlayer is { IsPlaying: true, IsPause: false });

        Game.Click("prevButton");
        Game.Click("@download.begin");
        MovieStops.WaitForPlayer(Game);
        Headless.Run(5);
        Assert.Equal((2, true), (Player.Current.Id, Player.moviePlayer.IsPlaying)); // a backdrop has no end
    }

    [Fact]
    public void TheMusicComesBackHoweverTheMovieIsLeft()
    {
        Game.GoToTown();
        var sound = SoundManager.Current;
        MovieStops.PlayList(Game);
        Headless.Run(1);
        // The movie silences the music by volume. A view opened above it brings the volume back,
        // and returning to the movie silences it again.
        Assert.Equal(0, sound.BgmVolume);
        Game.Open("TownHomeMenuNote");
        Assert.Equal(sound.BgmMainVolume, sound.BgmVolume);
        Game.Back();
        Headless.Run(1);
        Assert.Equal(0, sound.BgmVolume);

        // Replacing the view leaves the movie without going back, so volume and track must both be
        // restored on this way too.
        Game.Views.Replace("TownGachaTop");
        Game.Settle();
        Assert.Equal(sound.BgmMainVolume, sound.BgmVolume);
        Assert.Equal(BgmSwitcher.TrackOf("TownGachaTop"), ComponentLocator.Get<BgmSwitcher>().CurrentBgm);
    }

    [Fact]
    public void AMovieThatCannotBeFetchedOrPlayedLetsThePlayerGo()
    {
        Game.GoToTown();
        var path = MasterDataManager.Current.Movie[0].Path;
        Game.Services.Faults.Add("/DlcAssets/*=404");
        MovieUtility.PlayMovie(path, isPreInstallMovie: false, isTutorial: false);
        Game.Settle();
        Game.Click("@download.begin");
        Game.WaitFor(() => Game.Shows("@movie.not_fetched"));
        Game.Settle();
        Assert.Equal("TownHome", Game.TopViewName);

        // This file exists, so nothing has to be fetched and the failure comes from its contents,
        // with a message of its own.
        var damaged = Path.Combine(Game.Folder, "damaged.usm");
        File.WriteAllText(damaged, "no movie");
        Game.Open(MovieUtility.PlayerViewName, new CommonMoviePlayerProperties { MovieRealPath = damaged });
        Game.WaitFor(() => Game.Shows("@movie.broken"));
        Game.Settle();
        Assert.Equal("TownHome", Game.TopViewName);
        Game.TakeProblems();
    }
}
