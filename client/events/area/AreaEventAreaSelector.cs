/*
 * Keeps the list of area models and the chosen one, and draws them through a scroll that asks for
 * cells by index. Setup gives the list; SelectCell then scrolls, redraws and tells the listeners.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The strip of areas, of which one is chosen.</summary>
public sealed class AreaEventAreaSelector : Component
{
    public InfiniteGridScroll scroll = null!;
    public float scrollSeconds = 0.35f;

    AreaEventAreaCellModel[] models = [];

    public AreaEventAreaCellModel? SelectionModel { get; private set; }

    /// <summary>Raised whenever an area is chosen.</summary>
    public LayoutEvent ViewUpdated { get; } = new();

    /// <summary>
    /// The array is stored first because the fill callback reads it by cell index. The selection is
    /// left as it was.
    /// </summary>
    public void Setup(AreaEventAreaCellModel[] models)
    {
        this.models = models;
        scroll.Setup(models.Length);
    }

    public void SelectCell(AreaEventAreaCellModel? model)
    {
        SelectionModel = model;
        // Scrolls to the cell before the chosen one: index 3 goes to 2. For index 0, or a model
        // not in the list (-1), Math.Max holds it at 0.
        scroll.AnimateScrollToViewIndex(Math.Max(0, Array.IndexOf(models, model) - 1), scrollSeconds);
        RefreshView();
        ViewUpdated.Invoke();
    }

    public void RefreshView() => scroll.Refresh();

    protected override void OnCreated() =>
        scroll.Fill<AreaEventAreaCell>(cell => cell.UpdateContent(models[cell.Index], models[cell.Index] == SelectionModel));
}
