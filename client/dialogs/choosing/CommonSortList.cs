/*
 * Initialize selects the stored key and order in two button groups, whose selected indexes are
 * themselves the stored values. Nothing is written while the player chooses. SaveSortData takes
 * over both indexes and stores them, and needs the record that Initialize has loaded.
 */
namespace Pellox.Common;

/// <summary>The key and the order of a sort sheet, tied to the record of one screen.</summary>
public sealed class CommonSortList : Component
{
    public CommonPushButtonGroup sortButtonGroup = null!;

    /// <summary>Ascending, then descending.</summary>
    public CommonPushButtonGroup orderButtonGroup = null!;

    SortData sortData = null!;

    public int SortButtonIndex => sortButtonGroup.SelectButton?.Index ?? 0;
    public int OrderButtonIndex => orderButtonGroup.SelectButton?.Index ?? 0;
    public bool IsChanged { get; private set; }

    public void Initialize(string viewName)
    {
        sortData = ComponentLocator.Get<SortFilterDataManager>().GetSortData(viewName, isDefaultAscending: false, defaultSortType: 0);
        sortButtonGroup.SelectedIndex(sortData.SortType);
        orderButtonGroup.SelectedIndex(sortData.SortOrder);
    }

    public void SaveSortData()
    {
        // Has to precede the assignment, after which both sides would be equal. Stored (2, 0)
        // against selected (2, 1) gives true.
        IsChanged |= (sortData.SortType, sortData.SortOrder) != (SortButtonIndex, OrderButtonIndex);
        (sortData.SortType, sortData.SortOrder) = (SortButtonIndex, OrderButtonIndex);
        ComponentLocator.Get<SortFilterDataManager>().SaveSortData(sortData);
    }
}
