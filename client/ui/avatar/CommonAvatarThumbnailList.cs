namespace Pellox.Common;

/// <summary>A recycling grid of units or of unit fragments, with their number and a word for when there are none.</summary>
public sealed class CommonAvatarThumbnailList : Component
{
    public InfiniteGridScroll scroll = null!;
    public Text possessionText = null!;
    public Node commonListAlertMessageObj = null!;
    public Text emptyText = null!;
    public string emptyLocalizationKeyByFilter = "units.none.filter";
    public string emptyLocalizationKeyByPossession = "units.none";

    IReadOnlyList<ThumbnailModel> models = [];

    /// <summary>Lets the screen fill its own part of a cell, given the cell's index.</summary>
    public event Action<int, CustomizeAvatarThumbnailCellBase>? OnCustomizeCellUpdated;

    public void Setup(IReadOnlyList<ThumbnailModel> thumbnailModels, int possessionCount, bool isResetScrollPosition = true)
    {
        models = thumbnailModels;
        SetPossessionText(models.Count, possessionCount);
        emptyText.SetLocalizationKey(possessionCount == 0 ? emptyLocalizationKeyByPossession : emptyLocalizationKeyByFilter);
        commonListAlertMessageObj.SetActive(models.Count == 0);
        scroll.Setup(models.Count);
        if (isResetScrollPosition)
            scroll.ScrollToTop();
    }

    /// <summary>Counts them against the room that the player has, and holds the state "full" when none is left.</summary>
    public void Setup(IReadOnlyList<ThumbnailModel> displayModels, bool isResetScrollPosition = true)
    {
        Setup(displayModels, EntityRepository.Get<PlayerEntity>().TotalUnitInventoryCount, isResetScrollPosition);
        Node.SetState("full", EntityRepository.Get<PlayerUnitEntity>().IsMaxUnitInventoryCount);
    }

    public void Refresh() => scroll.Refresh();

    public void SetPossessionText(int count, int maxCount) => possessionText.Format(count, maxCount);

    public void ScrollToViewIndex(int viewIndex) => scroll.ScrollViewIndexToCenter(viewIndex);

    protected override void OnCreated() => scroll.Fill<CommonAvatarThumbnailCell>(cell =>
    {
        cell.Setup(models[cell.Index]);
        if (cell.CustomizeAvatarThumbnailCell is { } part)
            OnCustomizeCellUpdated?.Invoke(cell.Index, part);
    });
}
