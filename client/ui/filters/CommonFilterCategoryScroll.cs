/*
 * Holds the switched-on values in one list, which each change rewrites through SetIsOn and so
 * announces to the cells. A cell's press arrives as a broker message, goes through Switch, and
 * then reaches the listener of the base class. Setup must come before AllSelect, which otherwise
 * selects nothing.
 */
namespace Pellox.Common;

/// <summary>A panel of many values in a list. It keeps the selection, and talks to its cells through the Town's broker.</summary>
public sealed class CommonFilterCategoryScroll : FilterCategoryBase
{
    [Below] public InfiniteGridScroll scroll = null!;

    readonly List<int> selected = [];
    int[] filterIndexes = [];
    IDisposable? filling;

    public void Setup(int[] indexes, Action<InfiniteGridCell> updateCell)
    {
        filterIndexes = indexes;
        // Without this, a second Setup would leave the old callback filling the cells as well.
        filling?.Dispose();
        filling = scroll.Settings.OnCellUpdated.Subscribe(updateCell);
        scroll.Setup(indexes.Length);
    }

    public bool IsSelectedIndex(int index) => selected.Contains(index);

    public override void Clear() => SetIsOn([]);

    public override void AllSelect() => SetIsOn(filterIndexes);

    public override void SetIsOn(int[] filterIndexes)
    {
        selected.Clear();
        selected.AddRange(filterIndexes);
        TownBroker.Current.Publish(new CommonFilterUpdateStateButtonMessage(selected));
    }

    public override IEnumerable<int> GetSelectFilter() => selected;

    protected override void OnCreated()
    {
        base.OnCreated();
        TownBroker.Current.Subscribe<CommonFilterSelectedButtonMessage>(Switch).AddTo(this);
        TownBroker.Current.Subscribe<CommonFilterClearSelectedMessage>(_ => Clear()).AddTo(this);
    }

    void Switch(CommonFilterSelectedButtonMessage message)
    {
        // The new selection is built as an array first, because SetIsOn empties the list that
        // Union and Except read.
        SetIsOn([.. message.IsOn ? selected.Union([message.Index]) : selected.Except([message.Index])]);
        ReportChange();
    }
}
