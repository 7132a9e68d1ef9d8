/*
 * Shows a grid of offers whose cells read the list last given to Setup by their index, and
 * publishes a request for more when the grid is scrolled to its end.
 */
namespace Korvane.Town.Scout;

/// <summary>The board of offers. At its end it asks for more.</summary>
public sealed class ScoutList : Component
{
    public InfiniteGridScroll scroll = null!;
    public Node notExistComment = null!;
    public float scrollLoadCoolTime;

    IReadOnlyList<ScoutListModel> models = [];
    DateTimeOffset loadTime;

    public void Setup(IReadOnlyList<ScoutListModel> scoutListModels, bool isResetScrollPosition)
    {
        models = scoutListModels;
        scroll.Setup(models.Count);
        notExistComment.SetActive(models.Count == 0);
        // A further page keeps the scroll position and leaves loadTime as it is.
        if (!isResetScrollPosition)
            return;
        loadTime = ServerDateTime.Now;
        scroll.ScrollToTop();
    }

    protected override void OnCreated()
    {
        scroll.Fill<ScoutListCell>(cell => cell.Setup(models[cell.Index]));
        scroll.Settings.OnScrollToEndPosition.AddListener(() =>
        {
            // With a cool time of 2, an end reached within 2 seconds of loadTime is dropped.
            if (ServerDateTime.Now <= loadTime.AddSeconds(scrollLoadCoolTime))
                return;
            loadTime = ServerDateTime.Now;
            TownBroker.Current.Publish(new ScoutBoardAddScrollMessage());
        });
    }
}
