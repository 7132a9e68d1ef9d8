/*
 * Shows a scrolling grid of toggle cells drawn from a list of models. Setup hands over the list
 * and sizes the grid; each SelectorSelectionChangeMessage then makes it recount the chosen models
 * and redraw the cells, so a change to a model's IsOn shows once that message is published.
 */
namespace Pellox.Common;

/// <summary>A grid in which up to a number of cells can be chosen. The screen decides what a click means.</summary>
public class ToggleCellSelector : Component
{
    [Below] public InfiniteGridScroll gridScroll = null!;

    Parameters parameters = new([], 0);

    public void Setup(Parameters parameters)
    {
        this.parameters = parameters;
        parameters.CheckSelectableMax();
        gridScroll.Setup(parameters.CellModels.Count);
    }

    protected override void OnCreated()
    {
        gridScroll.Fill<SelectorToggleCell>(cell => cell.OnUpdate(parameters.CellModels[cell.Index], parameters));
        TownBroker.Current.Subscribe<SelectorSelectionChangeMessage>(_ =>
        {
            parameters.CheckSelectableMax();
            gridScroll.Refresh(isAllCell: true);
        }).AddTo(this);
    }

    public class Parameters(IReadOnlyList<ToggleCellModel> models, int maxSelectableCount)
    {
        public IReadOnlyList<ToggleCellModel> CellModels => models;
        public int MaxSelectableCount => maxSelectableCount;

        /// <summary>As of the last check.</summary>
        public bool IsMaxSelected { get; protected set; }

        public virtual void CheckSelectableMax() => IsMaxSelected = IsSelectedMaxCount();

        /// <summary>
        /// Counts afresh at each call. With a maximum of 3, two chosen models give false and three
        /// give true; a maximum of 0 gives true even for an empty list.
        /// </summary>
        public bool IsSelectedMaxCount() => models.Count(model => model.IsOn) >= maxSelectableCount;
    }
}
