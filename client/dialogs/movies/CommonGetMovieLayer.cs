/*
 * Looks up the movie by the id in the properties, fills the view from master data and leaves
 * playing to MovieUtility. When the file is not on the device, MovieUtility pushes the download
 * question over this view, and OnLayerResumeFrom starts the player once an answer brings the file.
 */
namespace Pellox.Common;

/// <summary>Shows the movie that a reward has brought, and offers to play it.</summary>
public sealed class CommonGetMovieLayer : ViewLayer<GetMovieProperties>
{
    public CommonTouchCloseButton closeButton = null!;
    public Timeline timeline = null!;
    public UITextureLoader thumbnail = null!;
    public Text movieTitleText = null!;
    public Text characterNameText = null!;
    public CommonPushButton playOrDownloadButton = null!;

    MovieData? movie;

    protected override void InitializeOnce()
    {
        var tables = MasterDataManager.Current;
        // An unknown id closes the view before any listener is added, and leaves movie null, which
        // OnLayerResumeFrom checks.
        if ((movie = tables.Movie.FirstOrDefaultWithErrorLog(Properties.MovieId)) is null)
        {
            CloseView();
            return;
        }
        thumbnail.Show(PathType.MovieThumbnail, movie.ThumbnailId);
        movieTitleText.Set(movie.Name);
        characterNameText.SetOrHide(tables.Character.FirstOrDefault(movie.TargetId)?.Name);
        closeButton.Button.OnClickUp.AddListener(() => CloseView());
        playOrDownloadButton.OnClickUp.AddListener(() =>
        {
            ArchiveBadgeManager.AddMovieId(movie.Id);
            MovieUtility.PlayMovies(movie.Id, [movie], isPreInstallMovie: false, isArchive: true);
        });
    }

    protected override void OnLayerAppearOnce() => timeline.Play();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // A declined download brings no path, so the view just stays open.
        if (movie is not null && properties is PopMovieDownloadProperties { MovieRealPath: { } file })
            MovieUtility.PushMoviePlayer(file, movie, [movie], isArchive: true);
    }
}
