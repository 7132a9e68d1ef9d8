namespace Pellox.Town;

public sealed class TutorialReviewMovieCell : InfiniteGridCell
{
    public MovieThumbnail card = null!;

    TutorialReviewMovieSelectMessage choice;

    public void UpdateCell(TutorialReviewMovie entry)
    {
        choice = new(entry.Movie.Id, entry.Movie.IsPreInstall);
        card.PlayButton.IsInteractable = entry.IsOpen;
        card.PlayIconObject.SetActive(entry.IsOpen);
        card.NowPrintingThumbnailObject.SetActive(!entry.IsOpen);
        card.Thumbnail.Show(entry.IsOpen ? ResourcePaths.Format(PathType.MovieThumbnail, 0) : "");
    }

    protected override void OnCreated() => card.PlayButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(choice));
}
