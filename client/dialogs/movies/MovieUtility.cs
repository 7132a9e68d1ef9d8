/*
 * PlayMovies, PlayMovie and PlayHomeMovie first ask FindOrAskFor for the file and push the player
 * only if they get one. Otherwise they stop, and the view that called has to go on by itself: it
 * is resumed with the download's result and can pass the path to PushMoviePlayer. The tutorial
 * needs no such step, as the download view gives way to the player there.
 */
namespace Pellox.Common;

/// <summary>Opens the player for a movie that is on the device, and the question about its download for one that is not.</summary>
public static class MovieUtility
{
    public const string PlayerViewName = "CommonMoviePlayer";
    public const string DownloadViewName = "CommonMovieDownload";
    public const string TutorialViewName = "TutorialMoviePlayer";

    /// <summary>Begins with the movie of that id.</summary>
    public static void PlayMovies(int id, IMovie[] movies, bool isPreInstallMovie, bool isArchive)
    {
        // Throws if no movie in the list has the id. Only this first file is looked for now; the
        // player looks for the others when it turns to them.
        var first = movies.First(movie => movie.Id == id);
        if (FindOrAskFor(first.Path, isPreInstallMovie) is { } file)
            PushMoviePlayer(file, first, movies, isArchive);
    }

    public static void PushMoviePlayer(string movieRealPath, IMovie firstMovie, IMovie[] movies, bool isArchive) =>
        ViewDirector.Current.Push(PlayerViewName, new CommonMoviePlayerProperties
        {
            MovieRealPath = movieRealPath,
            Movies = movies,
            SelectId = firstMovie.Id,
            AspectRatio = firstMovie.AspectRatio,
            IsArchive = isArchive,
        });

    public static void PlayMovie(string path, bool isPreInstallMovie, bool isTutorial)
    {
        if (FindOrAskFor(path, isPreInstallMovie, isTutorial) is { } file)
            ViewDirector.Current.Push(
                isTutorial ? TutorialViewName : PlayerViewName, new CommonMoviePlayerProperties { MovieRealPath = file });
    }

    public static void PlayHomeMovie(HomeMovieData homeMovie, Action? detailButtonAction)
    {
        // The download's result holds just a path and a button, so a caller that is resumed with
        // it has to know the movie and the action itself.
        if (FindOrAskFor(homeMovie.Path, isPreInstall: false) is not { } file)
            return;
        ViewDirector.Current.Push(PlayerViewName, new CommonMoviePlayerProperties
        {
            MovieRealPath = file,
            Movies = [homeMovie],
            SelectId = homeMovie.Id,
            IsHomeMovie = true,
            StopSeekSeconds = homeMovie.StopSeekSeconds,
            AspectRatio = homeMovie.AspectRatio,
            HomeDetailAction = detailButtonAction,
        });
    }

    /// <summary>The file on the device; or none, and the view on top will get a <see cref="PopMovieDownloadProperties"/>.</summary>
    internal static string? FindOrAskFor(string path, bool isPreInstall, bool isTutorial = false)
    {
        // Built-in movies never lead to the download question.
        if (isPreInstall)
            return BuiltIn.FileOf(path);
        if (RawAsset.GetFileInfo(path) is (Exists: true, _, var file))
            return file;
        ViewDirector.Current.Push(DownloadViewName, new CommonMovieDownloadProperties { MoviePath = path, IsTutorial = isTutorial });
        return null;
    }
}
