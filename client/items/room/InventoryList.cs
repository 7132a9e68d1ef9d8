namespace Korvane.Town.Inventory;

/// <summary>One tab of the Prop Room.</summary>
public abstract class InventoryListBase : Component
{
    bool isShown;

    public void SetShown(bool isShown)
    {
        Node.SetActive(this.isShown = isShown);
        if (isShown)
            Refresh(isScrollToTop: true);
    }

    public abstract void Refresh(bool isScrollToTop);

    /// <summary>
    /// It stays where the player has scrolled to: shows bring finds at any time, and one sale is often followed by the next. A tab that is
    /// not shown catches up when it is chosen.
    /// </summary>
    protected void RefreshOn<TMessage>() => Broker.Default.Subscribe<TMessage>(_ =>
    {
        if (isShown)
            Refresh(isScrollToTop: false);
    }).AddTo(this);
}

/// <summary>A recycling grid of models. With none to show it is in the state "empty", or "filtered" if a filter hides them all.</summary>
public abstract class InventoryList<TModel> : InventoryListBase
{
    public InfiniteGridScroll gridScroll = null!;
    public SortFilterBar? tools;

    TModel[] displayModels = [];

    public IReadOnlyList<TModel> DisplayModels => displayModels;

    public override void Refresh(bool isScrollToTop)
    {
        displayModels = [.. Arrange(tools is null ? Models() : Passing(tools.Filter))];
        Node.SetState("empty", displayModels is [] && !Models().Any());
        Node.SetState("filtered", displayModels is [] && Models().Any());
        gridScroll.Setup(displayModels.Length);
        if (isScrollToTop)
            gridScroll.ScrollToTop();
    }

    protected override void OnCreated()
    {
        gridScroll.Fill<InventoryCellBase<TModel>>(cell => cell.OnUpdate(displayModels[cell.Index]));
        gridScroll.Settings.OnCellCreated.AddListener(cell =>
            ((InventoryCellBase<TModel>)cell).button.OnClickUp.AddListener(() => OnClickCell(displayModels[cell.Index])));
    }

    protected void InitializeTools(InventoryTabType tab) => tools?.Initialize(
        $"TownInventoryFilterDialog {tab}", () => Refresh(isScrollToTop: true), filter => Passing(filter).Count(), () => Models().Count());

    /// <summary>All that belong on the tab.</summary>
    protected abstract IEnumerable<TModel> Models();

    protected virtual bool Passes(TModel model, FilterData filter) => true;

    protected abstract IEnumerable<TModel> Arrange(IEnumerable<TModel> models);

    protected abstract void OnClickCell(TModel model);

    IEnumerable<TModel> Passing(FilterData filter) => filter.UseFilter() ? Models().Where(model => Passes(model, filter)) : Models();
}

public abstract class InventoryCellBase<TModel> : InfiniteGridCell
{
    public CommonPushButton button = null!;

    public abstract void OnUpdate(TModel model);
}
