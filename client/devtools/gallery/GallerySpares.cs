using Pellox.Town;

namespace Pellox.Development;

/// <summary>Owns the widgets that no screen uses at present.</summary>
public sealed class GallerySpares : Component
{
    public TutorialReviewMovieTab movieTab = null!;

    protected override void OnStart()
    {
        movieTab.Initialize([.. MasterDataManager.Current.TutorialMovie.Select(row => new TutorialReviewMovie(row, row.IsBeforeSignup))]);
        TownBroker.Current.Subscribe<ClickTrashMessage>(message => message.OnTrash()).AddTo(this);
        TownBroker.Current.Subscribe<PlayMovieMessage>(message =>
            MovieUtility.PlayMovies(message.MovieId, message.Movies, message.IsPreInstallMovie, isArchive: false)).AddTo(this);
    }
}
