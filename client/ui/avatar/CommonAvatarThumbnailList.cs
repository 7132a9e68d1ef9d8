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

    Func<int, ThumbnailModel> modelAt = null!;

    /// <summary>Lets the screen fill its own part of a cell, given the cell's index.</summary>
    public event Action<int, CustomizeAvatarThumbnailCellBase>? OnCustomizeCellUpdated;

    public void Setup(IReadOnlyList<ThumbnailModel> thumbnailModels, int possessionCount, bool isResetScrollPosition = true) =>
        Setup(thumbnailModels.Count, index => thumbnailModels[index], possessionCount, isResetScrollPosition);

    /// <summary>For long lists: a model is asked for only when its cell comes into view.</summary>
    public void Setup(int count, Func<int, ThumbnailModel> modelAt, int possessionCount, bool isResetScrollPosition = true)
    {
        this.modelAt = modelAt;
        SetPossessionText(count, possessionCount);
        emptyText.SetLocalizationKey(possessionCount == 0 ? emptyLocalizationKeyByPossession : emptyLocalizationKeyByFilter);
        commonListAlertMessageObj.SetActive(count == 0);
        scroll.Setup(count);
        if (isResetScrollPosition)
            scroll.ScrollToTop();
    }

    /// <summary>Counts them against the room that the player has, and holds the state "full" when none is left.</summary>
    public void Setup(IReadOnlyList<ThumbnailModel> displayModels, bool isResetScrollPosition = true) =>
        Setup(displayModels.Count, index => displayModels[index], isResetScrollPosition);

    /// <inheritdoc cref="Setup(IReadOnlyList{ThumbnailModel}, bool)"/>
    public void Setup(int count, Func<int, ThumbnailModel> modelAt, bool isResetScrollPosition = true)
    {
        Setup(count, modelAt, EntityRepository.Get<PlayerEntity>().TotalUnitInventoryCount, isResetScrollPosition);
        Node.SetState("full", EntityRepository.Get<PlayerUnitEntity>().IsMaxUnitInventoryCount);
    }

    public void Refresh() => scroll.Refresh();

    public void SetPossessionText(int count, int maxCount) => possessionText.Format(count, maxCount);

    public void ScrollToViewIndex(int viewIndex) => scroll.ScrollViewIndexToCenter(viewIndex);

    protected override void OnCreated() => scroll.Fill<CommonAvatarThumbnailCell>(cell =>
    {
        cell.Setup(modelAt(cell.Index));
        if (cell.CustomizeAvatarThumbnailCell is { } part)
            OnCustomizeCellUpdated?.Invoke(cell.Index, part);
    });
}
