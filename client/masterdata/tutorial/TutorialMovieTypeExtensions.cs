/*
 * Looks up a movie type's row and returns its path with the pre-install flag. Without a row the
 * result is an empty path and false, never null.
 */
namespace MasterData;

public static class TutorialMovieTypeExtensions
{
    public static (string Path, bool IsPreInstall) ToPathInfo(this TutorialMovieType type) =>
        MasterDataManager.Current.TutorialMovie.RequiredWith(row => row.MovieType, type) is { } movie
            ? (movie.FilePath, movie.IsPreInstall)
            : ("", false);

    public static string ToPath(this TutorialMovieType type) => type.ToPathInfo().Path;
}
