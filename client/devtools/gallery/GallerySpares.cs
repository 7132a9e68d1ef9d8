/*
 * Fills a movie tab and a banner list from the master tables on start, then answers the town
 * broker's messages about trash, movies and chosen banners for as long as the component lives.
 */
using Korvane.Town.LimitedBonus;
using Pellox.Town;

namespace Pellox.Development;

/// <summary>Owns the widgets that no screen uses at present.</summary>
public sealed class GallerySpares : Component
{
    public TutorialReviewMovieTab movieTab = null!;
    public InfiniteGridScroll eventBanners = null!;

    int chosenBanner;

    protected override void OnStart()
    {
        movieTab.Initialize([.. MasterDataManager.Current.TutorialMovie.Select(row => new TutorialReviewMovie(row, row.IsBeforeSignup))]);
        TownBroker.Current.Subscribe<ClickTrashMessage>(message => message.OnTrash()).AddTo(this);
        TownBroker.Current.Subscribe<PlayMovieMessage>(message =>
            MovieUtility.PlayMovies(message.MovieId, message.Movies, message.IsPreInstallMovie, isArchive: false)).AddTo(this);
        ShowEventBanners();
    }

    void ShowEventBanners()
    {
        // The list is fixed here because cells find their banner by position. Banners with more
        // memoria skills come first, and those out of date are left out.
        var events = MasterDataManager.Current.RaidEvent.Select(row => new BonusEventBannerModel(row))
            .Where(model => !model.IsOutOfDate).OrderByDescending(model => model.MemoriaSkills.Length).ToList();
        // The callback reads the field when it runs, so a refresh is enough to mark a new choice.
        eventBanners.Fill<BonusEventBannerCell>(cell => cell.UpdateCell(events[cell.Index], chosenBanner));
        eventBanners.Setup(events.Count);
        TownBroker.Current.Subscribe<LimitedBonusSelectBannerMessage>(message =>
        {
            chosenBanner = message.Index;
            eventBanners.Refresh();
        }).AddTo(this);
    }
}
