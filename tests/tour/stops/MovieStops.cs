/*
 * Shows how films are fetched, played and put away, and what the Enter key does in each case.
 * WaitForPlayer is the common step: it waits until the player is the top view and then lets it
 * settle. PlayList starts the films for CommonMoviePlayer, while HomeMovie reaches its film
 * through the greetings after signing in.
 */
using Pellox.Sound;
using Thandry.Services.Assets;

namespace Korvane.Tour;

public static class MovieStops
{
    [Stop]
    public static void CommonGetMovie(GameSession game)
    {
        game.GoToTown();
        game.Open("CommonGetMovie", new GetMovieProperties { MovieId = 3 });
        Headless.Run(1);
        game.Picture();
        game.Click("@movie.watch");
        game.Picture("question");
        game.Press(game.Find("@download.begin"));
        // The download takes its own time, so the stop waits for the fetched text before going on.
        game.WaitFor(() => game.Shows("@movie.fetched"), "the download");
        Headless.Run(0.3f);
        game.Picture("fetched");
        WaitForPlayer(game);
        game.Back();
        game.Back();
        // Enter must lead back to the town here, whereas in CommonMoviePlayer the same key must
        // leave the player open.
        PointerScript.Press(Key.Enter);
        game.Settle();
        game.Expect(game.TopViewName == "TownHome", "Enter puts the new film away");
    }

    [Stop]
    public static void CommonMoviePlayer(GameSession game)
    {
        game.GoToTown();
        PlayList(game);
        PointerScript.Press(Key.Enter);
        game.Settle();
        game.Expect(game.TopViewName == MovieUtility.PlayerViewName, "Enter closes no film that was asked for");
        game.Picture();
    }

    [Stop]
    public static void HomeMovie(GameSession game)
    {
        game.SignIn();
        // Each greeting is waited for before it is looked at, and put away unless it is the
        // player. If the film comes first, Back is not called at all.
        for (game.WaitForGreeting(); game.TopViewName != MovieUtility.PlayerViewName; game.WaitForGreeting())
            game.Back();
        // The end is recognised by the player pausing, and only then is the music over the last
        // picture checked.
        game.WaitFor(() => game.Layer<CommonMoviePlayerLayer>().moviePlayer.IsPause, "the movie's end");
        game.Settle();
        game.Picture();
        game.Expect(SoundManager.Current is { BgmVolume: > 0 } sound && sound.IsBGMPlaying(), "music over the last picture");
        game.Click("@movie.more");
        game.Back();
        game.Expect(SoundManager.Current.BgmVolume > 0, "music after the article too");
        PointerScript.Press(Key.Enter);
        game.WaitForTown();
    }

    /// <summary>Plays all movies from the first, which alone is on the device, and brings up the controls.</summary>
    public static void PlayList(GameSession game)
    {
        var movies = MasterDataManager.Current.Movie;
        // Playing starts in the callback, once the first film is on the device, so the player may
        // appear some time after this call returns.
        RawAsset.DownloadIfNeeded(movies[0].Path,
            _ => MovieUtility.PlayMovies(movies[0].Id, movies, isPreInstallMovie: false, isArchive: true));
        WaitForPlayer(game);
        game.Back();
    }

    public static void WaitForPlayer(GameSession game)
    {
        game.WaitFor(() => game.TopViewName == MovieUtility.PlayerViewName, "the player");
        game.Settle();
    }
}
