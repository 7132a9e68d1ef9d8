namespace Pellox.Common;

/// <summary>Opens the player for a movie that is on the device, and the question about its download for one that is not.</summary>
public static class MovieUtility
{
    public const string PlayerViewName = "CommonMoviePlayer";
    public const string DownloadViewName = "CommonMovieDownload";

    static ViewDirector Director => ComponentLocator.Get<ViewDirector>();

    public static void PlayHomeMovie(HomeMovieData homeMovie, Action? detailButtonAction)
    {
        if (RawAsset.GetFileInfo(homeMovie.Path) is not { Exists: true } file)
        {
            Director.Push(DownloadViewName, new CommonMovieDownloadProperties { MoviePath = homeMovie.Path });
            return;
        }
        Director.Push(PlayerViewName, new CommonMoviePlayerProperties
        {
            MovieRealPath = file.RealPath,
            IsHomeMovie = true,
            StopSeekSeconds = homeMovie.StopSeekSeconds,
            AspectRatio = homeMovie.AspectRatio,
            HomeDetailAction = detailButtonAction,
        });
    }
}
